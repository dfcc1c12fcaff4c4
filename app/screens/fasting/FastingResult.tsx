import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { ScreenSize, ScreenSizeUtils } from '@/framework/utils/ScreenSize';
import { Images } from '@/app/assets/images';
import { type FastingRecord } from '@/app/state/fasting/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useGoBackIfMissing } from '@/app/ui/navigation/useGoBackIfMissing';
import { keepUnitsTogether } from '@/app/ui/text/keepUnitsTogether';
import { RichText } from '@/app/ui/text';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { FastingModals } from './FastingModals';
import {
  FAT_BURN_MS,
  getDurationWithoutSeconds,
  exceedsSafeDuration,
  selectImageByResult,
  toHoursAndMinutes,
  copySeconds,
} from './fastingTimes';
import { useFastingDateRange } from './useFastingDateRange';

const { thumbsDown, thumbsUp, trophy } = Images.animations;

const VIBRATION_DELAY_MS = 850;

const isNarrow = SCREEN_WIDTH < 360;
/** Reduces the spacing, so that all texts fit above the buttons. */
const isShortWindow = !ScreenSizeUtils.greaterThan(ScreenSize.iPhoneSe1stGen);
const IMAGE_SIZE = isShortWindow ? 120 : 160;

type FastingResultProps = ScreenProps<typeof NavigatorScreens.FastingResult>;

export function FastingResult({ navigation, route }: FastingResultProps) {
  const { fastingHistoryId } = route.params;
  const record = useAppSelector(state =>
    Selectors.FastingHistory.selectById(state, fastingHistoryId),
  );
  useGoBackIfMissing(record);

  return record ? <Result record={record} onClose={navigation.goBack} /> : null;
}

function Result({ record, onClose }: { record: FastingRecord; onClose: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { modeKey } = record;
  const duration = getDurationWithoutSeconds(record);
  const dates = useFastingDateRange(record);
  const { hours, minutes } = toHoursAndMinutes(duration);
  const isSuccess = duration >= FAT_BURN_MS;

  // Vibrates again if the record changes.
  useEffect(() => {
    const timer = setTimeout(() => Haptics.startLoopVibration(), VIBRATION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [modeKey, hours]);

  return (
    <View style={[styles.screen, { backgroundColor: colors.card }]}>
      <StatusBar style="dark" />
      {isSuccess && (
        <LinearGradient colors={['#6DD662', '#59B74F']} style={StyleSheet.absoluteFill}>
          <Image source={Images.fasting.resultBackground} style={styles.background} />
        </LinearGradient>
      )}
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top + (isShortWindow ? 24 : 48) }]}
      >
        {!exceedsSafeDuration(record) && (
          <RndFastImage
            source={selectImageByResult(record, [thumbsDown, thumbsUp, trophy])}
            style={styles.image}
          />
        )}
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t('fasting.totalFastingTime')}
        </Text>
        <RichText
          text={keepUnitsTogether(t('fasting.hrsMin', { hrs: hours, min: minutes }))}
          tags={{ mono: [Typography.Rounded40Semibold, isNarrow && styles.narrow] }}
          style={[styles.duration, isNarrow && styles.narrow, { color: colors.text }]}
        />
        <Text style={[styles.dates, { color: isSuccess ? colors.text : colors.textSecondary }]}>
          {dates}
        </Text>
        {isSuccess ? (
          <FatBurnDuration duration={duration - FAT_BURN_MS} />
        ) : (
          <Text style={[styles.message, { color: colors.text }]}>
            {t('fasting.goalNotReached')}
          </Text>
        )}
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: bottom + 16 }]}>
        {isSuccess && <ChangeEndButton record={record} onChanged={onClose} />}
        <ActionButton
          title={t(isSuccess && !exceedsSafeDuration(record) ? 'fasting.great' : 'continue')}
          variant={isSuccess ? ActionButtonVariant.white : ActionButtonVariant.dark}
          onPress={onClose}
        />
      </View>
    </View>
  );
}

function FatBurnDuration({ duration }: { duration: number }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { hours, minutes } = toHoursAndMinutes(duration);
  const hoursText = hours > 0 ? t('fasting.hrs', { hours }) : '';
  // Some translations lack the space before the minutes.
  const needsSpace = /\S$/.test(hoursText);

  return (
    <RichText
      text={t('fasting.fatBurnDuration', {
        hours: needsSpace ? `${hoursText} ` : hoursText,
        minutes,
      })}
      tags={{ mono: Typography.Rounded17Semibold }}
      style={[styles.message, { color: colors.text }]}
    />
  );
}

function ChangeEndButton({ record, onChanged }: { record: FastingRecord; onChanged: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const sheet = useRef<BaseModalHandle>(null);
  const { id, fastingStartDate, fastingEndDate: recordedEnd } = record;
  const isSaved = useRef(false);

  function saveEndTime(selectedEnd = recordedEnd) {
    if (isSaved.current) return;
    isSaved.current = true;
    // Keep the recorded end, including its seconds, if the picker wasn't changed.
    const fastingEndDate =
      selectedEnd === recordedEnd ? recordedEnd : copySeconds(fastingStartDate, selectedEnd);
    const changes = { fastingEndDate, fastingDuration: fastingEndDate - fastingStartDate };
    dispatch(Actions.FastingHistory.updateOne({ id, changes }));
    sheet.current?.close();
    onChanged();
  }

  return (
    <>
      <ActionButton
        title={t('fasting.changeEndTime')}
        variant={ActionButtonVariant.grayTransparent}
        onPress={() =>
          FastingModals.openFastingEnd(
            { sheet, confirm: saveEndTime },
            fastingStartDate,
            recordedEnd,
          )
        }
      />
      <BaseModal ref={sheet} closeOnBackdropPress />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: 24, paddingBottom: 24 },
  background: { width: '100%', aspectRatio: 375 / 812 },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, alignSelf: 'center' },
  title: { ...Typography.Body17Semibold, textAlign: 'center', marginTop: isShortWindow ? 24 : 48 },
  duration: { ...Typography.HugeTitle40Semibold, textAlign: 'center' },
  narrow: { fontSize: 32, lineHeight: 40 },
  dates: {
    ...Typography.Footnote13Regular,
    textAlign: 'center',
    marginBottom: isShortWindow ? 32 : 64,
  },
  message: { ...Typography.Body17Semibold, textAlign: 'center' },
  buttons: { paddingHorizontal: 16, paddingTop: 8, gap: 8 },
});
