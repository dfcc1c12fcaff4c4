import { StatusBar } from 'expo-status-bar';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { ActionButton } from '@/app/ui/buttons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { BaseModal } from '@/app/ui/sheets';
import { ITEM_HEIGHT, MIN_ROWS } from '@/app/ui/pickers';
import { useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { CalendarTextButton } from './CalendarTextButton';
import { LogWeightPageTitle } from './LogWeightPageTitle';
import { PhotoFrame } from './PhotoFrame';
import { SmallActionButton } from './SmallActionButton';
import { useChooseDay } from './useChooseDay';
import { useChoosePhoto } from './useChoosePhoto';
import { useWeightForm } from './useWeightForm';
import { useWeightFormActions } from './useWeightFormActions';
import { WeightWheel } from './WeightWheel';

/** Adds a weight, or edits the one with the given `weightId`, which is its day. */
export function LogWeight({ route }: ScreenProps<typeof NavigatorScreens.LogWeight>) {
  const weightId = route.params?.weightId;
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isShortWindow = useWindowDimensions().height < SHORT_WINDOW_HEIGHT;
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const { gender } = useAppSelector(Selectors.UserProperties.getState);
  const form = useWeightForm(route.params ?? {});
  const { day, pendingPhoto, displayWeight, isMetric, setDay, setPhoto, setWeight } = form;
  const photo = pendingPhoto?.pickedPath ?? form.photo;
  const { save, isSaving, confirmDelete, close } = useWeightFormActions(weightId, form);
  const { modal, chooseDay } = useChooseDay(day, setDay);
  const choosePhoto = useChoosePhoto(setPhoto, form.setPendingPhoto);
  const isThisYear = day.slice(0, 4) === today.slice(0, 4);
  const date = formatDate(day, isThisYear ? 'DD MMM, ddd' : 'DD MMM, YYYY');

  return (
    // On Android, the sheet covers the whole screen, including the status bar.
    <View
      style={[styles.screen, isAndroid() && { paddingTop: top, backgroundColor: colors.black }]}
    >
      <StatusBar style="light" />
      <View style={[styles.sheet, { backgroundColor: colors.card, paddingBottom: bottom + 16 }]}>
        <LogWeightPageTitle
          title={t('weightTracker')}
          onDelete={weightId ? confirmDelete : undefined}
          onClose={close}
        />
        <View style={[styles.form, isShortWindow && styles.sideBySide]}>
          <ScrollView
            style={[styles.photo, isShortWindow && styles.photoColumn]}
            contentContainerStyle={styles.photoContent}
            showsVerticalScrollIndicator={false}
          >
            <CalendarTextButton
              date={day === today ? t('today') : date}
              onPress={weightId ? undefined : () => void chooseDay()}
            />
            <PhotoFrame
              photo={photo}
              isPending={!!pendingPhoto}
              gender={gender}
              onRemove={() => setPhoto(null)}
            />
            <SmallActionButton
              title={t(photo ? 'changePhoto' : 'addPhoto')}
              mode={photo ? 'light' : 'dark'}
              onPress={choosePhoto}
            />
          </ScrollView>
          <View style={styles.wheel}>
            <WeightWheel
              key={`${day} ${isMetric}`}
              displayWeight={displayWeight}
              isMetric={isMetric}
              onSelected={setWeight}
            />
          </View>
        </View>
        <ActionButton
          title={t(photo ? 'save' : 'saveWithoutPhoto')}
          isLoading={isSaving}
          onPress={() => void save()}
          style={styles.save}
        />
      </View>
      <BaseModal ref={modal} />
    </View>
  );
}

/** Below this height, as in landscape orientation, the wheel is next to the photo. */
const SHORT_WINDOW_HEIGHT = 430;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sheet: {
    flex: 1,
    alignItems: 'center',
    gap: 16,
    borderTopStartRadius: 32,
    borderTopEndRadius: 32,
    overflow: 'hidden',
  },
  form: { flex: 1, alignSelf: 'stretch', gap: 16 },
  sideBySide: { flexDirection: 'row' },
  // Scrolls in short windows, so that the weight picker always stays visible.
  photo: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  photoColumn: { flexBasis: '40%' },
  photoContent: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  wheel: {
    flexGrow: 1,
    flexBasis: MIN_ROWS * ITEM_HEIGHT,
    alignSelf: 'stretch',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  save: { marginHorizontal: 16 },
});
