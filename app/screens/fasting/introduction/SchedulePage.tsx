import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { FlowPage, PageHeader, type PageProps } from '@/app/ui/pageEngine';
import { DateTimePicker } from '@/app/ui/pickers';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { type FastingAnswers } from './types';

/** The usual time of the first meal, set to today, or the current time if there is none. */
function getDefaultEatingTime(): number {
  const { firstMealTime } = Selectors.UserProperties.getState(store.getState());
  const mealTime = dayjs(firstMealTime || undefined);
  if (!firstMealTime || !mealTime.isValid()) return Date.now();
  return dayjs().startOf('day').hour(mealTime.hour()).minute(mealTime.minute()).valueOf();
}

const addHours = (time: number, hours: number) => dayjs(time).add(hours, 'hour').valueOf();

/** Selects the start of the eating window. The fasting period before it is calculated. */
export function SchedulePage({ onboardingData, updateOnboardingData }: PageProps<FastingAnswers>) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const toClockTime = (time: number) => formatDate(time, DateTimeStrings.getTimeFormat());
  const { plan, eatingTime } = onboardingData;
  const { fastingHours, eatingHours } = fastingModeTable[plan];

  const setDefaultEatingTime = useEffectEvent(() => {
    if (eatingTime === undefined) updateOnboardingData({ eatingTime: getDefaultEatingTime() });
  });
  useEffect(() => setDefaultEatingTime(), []);

  if (eatingTime === undefined) return null;

  const [start, middle, end] = [-fastingHours, 0, eatingHours].map(hours =>
    toClockTime(addHours(eatingTime, hours)),
  );
  const fasting = t('fasting.onboarding.pages.schedule.fasting');
  const eating = t('fasting.onboarding.pages.schedule.eating');

  return (
    <FlowPage>
      <PageHeader title={t('fasting.onboarding.pages.schedule.title')} />
      {/* Hidden from screen readers: the labels of the periods below include these times. */}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.times}>
        <Text style={[styles.time, { color: colors.textSecondary }]}>{start}</Text>
        <Text style={[styles.time, { color: colors.text }]}>{middle}</Text>
        <Text style={[styles.time, { color: colors.textSecondary }]}>{end}</Text>
      </View>
      <View style={styles.bar}>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={joinLabel(fasting, `${start} – ${middle}`)}
          style={[styles.block, styles.fasting, { backgroundColor: colors.brand }]}
        >
          <Text style={[styles.blockText, { color: colors.text }]}>{`${fasting} 🔥`}</Text>
        </View>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={joinLabel(eating, `${middle} – ${end}`)}
          style={[styles.block, styles.eating, { backgroundColor: colors.success }]}
        >
          <Text style={[styles.blockText, { color: colors.text }]}>{`🍔 ${eating}`}</Text>
        </View>
      </View>
      <Text style={[styles.label, { color: colors.text }]}>
        {t('fasting.onboarding.pages.schedule.eatingWindowStart')}
      </Text>
      <DateTimePicker
        accessibilityLabel={t('fasting.onboarding.pages.schedule.eatingWindowStart')}
        initialDate={new Date(eatingTime)}
        onSelected={date => updateOnboardingData({ eatingTime: date.getTime() })}
      />
      <Text style={[styles.explanation, { color: colors.textSecondary }]}>
        {t('fasting.onboarding.pages.schedule.mostOften')}
      </Text>
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  time: { ...Typography.Rounded17Semibold, fontVariant: ['tabular-nums'] },
  bar: { flexDirection: 'row', gap: 4, marginHorizontal: -16 },
  block: {
    minHeight: 56,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
  },
  fasting: { flexGrow: 2, borderTopEndRadius: 20, borderBottomEndRadius: 20 },
  eating: { flexGrow: 1.3, borderTopStartRadius: 20, borderBottomStartRadius: 20 },
  blockText: { ...Typography.Callout16Semibold, textAlign: 'center' },
  label: { ...Typography.Body17Semibold, textAlign: 'center', marginTop: 32, marginBottom: 12 },
  explanation: { ...Typography.Footnote13Regular, textAlign: 'center', marginTop: 20 },
});
