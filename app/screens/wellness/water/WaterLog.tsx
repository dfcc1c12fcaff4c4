import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type FlatList, StyleSheet, Text, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Images } from '@/app/assets/images';
import { type WaterEntry } from '@/app/state/body/types';
import { VolumeUtils } from '@/app/state/body/VolumeUtils';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { SheetNavBar } from '@/app/ui/bars';
import { Icons } from '@/app/ui/icons';
import { HistoryList } from '@/app/ui/lists/HistoryList';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FormSheetContainer } from '@/app/ui/page/FormSheetContainer';
import { BaseModal } from '@/app/ui/sheets';
import { SwipeToDeleteRow } from '@/app/ui/swipeRow';
import { useAnnounceOnChange } from '@/app/ui/text/useAnnounceOnChange';
import { AutoSizeText, TextGroup } from '@/app/ui/text';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useAddWater } from './useAddWater';

/** Height of a row. */
const WATER_LOG_BUTTON_HEIGHT = 96;

export function WaterLog({ navigation, route }: ScreenProps<typeof NavigatorScreens.WaterLog>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const today = useTodayDate();
  const day = route.params?.selectedDate ?? today;
  const water = useAppSelector(state => Selectors.Water.selectByDay(state, day));
  const { modal, addWater } = useAddWater(day);
  const list = useRef<FlatList<WaterEntry>>(null);
  const translationY = useSharedValue(0);
  const entries = [...water.items].sort((a, b) => b.datetime.localeCompare(a.datetime));

  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: true }), [water]);

  // Opens the dialog right away if the user came to add an entry.
  const isAdding = !!route.params?.isAdding;
  const add = useEffectEvent(() => void addWater());
  useEffect(() => {
    if (isAdding) add();
  }, [isAdding]);

  return (
    <FormSheetContainer>
      <SheetNavBar
        title={t('wellness.waterIntake.title')}
        translationY={translationY}
        onClosePress={navigation.goBack}
      />
      <HistoryList
        ref={list}
        data={entries}
        firstRowOffset={330}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <WaterItem
            item={item}
            isLast={index === entries.length - 1}
            onDelete={() => dispatch(Actions.Water.removeWater({ date: day, waterId: item.id }))}
          />
        )}
        ListHeaderComponent={<Header day={day} isToday={day === today} />}
        nestedScrollEnabled
        onScroll={({ nativeEvent }) => translationY.set(nativeEvent.contentOffset.y)}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      />
      <BaseModal ref={modal} />
    </FormSheetContainer>
  );
}

function Header({ day, isToday }: { day: string; isToday: boolean }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const { totalVolume, volumeGoal } = useAppSelector(state =>
    Selectors.Water.selectByDay(state, day),
  );
  const value = VolumeUtils.getShortVolume(t, totalVolume, isMetric);
  const total = isToday
    ? t('wellness.waterIntake.todayTotal', { value })
    : t('wellness.waterIntake.selectedDateTotal', { value, date: formatDate(day, 'MMM D, YYYY') });
  useAnnounceOnChange(totalVolume, total, day);

  return (
    <View style={styles.header}>
      <View style={[styles.card, { backgroundColor: colors.background }]}>
        <View style={styles.cardTop}>
          <TextGroup style={styles.goalTexts}>
            <AutoSizeText
              reservedWidth={124}
              charWidth={0.74}
              style={[styles.caption, { color: colors.textSecondary }]}
            >
              {t('wellness.waterIntake.yourDailyGoal')}
            </AutoSizeText>
            <Text style={[styles.goal, { color: colors.textWater }]}>
              {VolumeUtils.getVolume(t, volumeGoal, isMetric)}
            </Text>
          </TextGroup>
          <View style={[styles.badge, { backgroundColor: withAlpha(colors.water, 0.12) }]}>
            <Icons.px24.Drop fill={colors.water} />
          </View>
        </View>
        <Text style={[styles.advice, { color: colors.textSecondary }]}>
          {t('wellness.waterIntake.weSetAnIdealDaily')}
        </Text>
      </View>
      <Text style={[styles.total, { color: colors.text }]}>{total}</Text>
    </View>
  );
}

interface WaterItemProps {
  item: WaterEntry;
  isLast: boolean;
  onDelete: () => void;
}

function WaterItem({ item, isLast, onDelete }: WaterItemProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const timeFormat = DateTimeStrings.getShortTimeFormat();

  return (
    <View>
      <SwipeToDeleteRow height={WATER_LOG_BUTTON_HEIGHT} onDelete={onDelete}>
        <View style={styles.row}>
          <Image source={Images.water.glass} style={styles.image} />
          <View style={styles.texts}>
            <Text style={[styles.volume, { color: colors.text }]}>
              {VolumeUtils.volumeToDisplay(item.volume, isMetric)}
            </Text>
            <Text style={[styles.label, { color: colors.textSecondary }]}>
              {t('wellness.waterIntake.water')}
            </Text>
          </View>
          <Text style={[styles.time, { color: colors.textSecondary }]}>
            {formatDate(item.datetime, timeFormat)}
          </Text>
        </View>
      </SwipeToDeleteRow>
      {!isLast && <View style={[styles.divider, { backgroundColor: colors.border }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 8 },
  card: { borderRadius: 24, padding: 16, gap: 8 },
  cardTop: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  goalTexts: { flexShrink: 1, gap: 4 },
  caption: { ...Typography.Footnote13CapsSemibold, textTransform: 'uppercase' },
  goal: Typography.Title28Bold,
  badge: circle(48),
  advice: { ...Typography.Footnote13Regular, maxWidth: '80%' },
  total: { ...Typography.Title20Semibold, marginTop: 24, marginBottom: 4 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    gap: 16,
  },
  image: { width: 56, height: 56, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  volume: Typography.Title20Semibold,
  label: Typography.Footnote13Regular,
  time: { ...Typography.Footnote13Regular, alignSelf: 'flex-start', marginTop: 22 },
  divider: { position: 'absolute', start: 88, end: 0, bottom: 0, height: StyleSheet.hairlineWidth },
});
