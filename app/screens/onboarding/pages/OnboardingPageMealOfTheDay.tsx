import dayjs from 'dayjs';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { PressableScale } from '@/app/ui/buttons';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { FlowPage, PageHeader, type PageProps, useAreAnswersAtBottom } from '@/app/ui/pageEngine';
import { DateTimePicker } from '@/app/ui/pickers';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { type OnboardingData } from '../answers/OnboardingData';

interface TimeRowProps {
  Icon: IconComponent;
  color: string;
  title: string;
  /** A date-time of which only the time is used. */
  time?: string;
  onChange: (time: string) => void;
}

function TimeRow({ Icon, color, title, time, onChange }: TimeRowProps) {
  const joinLabel = useJoinLabel();
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const modal = useRef<BaseModalHandle>(null);
  const detail = formatDate(dayjs(time), DateTimeStrings.getTimeFormat());

  async function choose() {
    const initialTime = dayjs(time);
    let selectedTime = initialTime.toDate();
    const isConfirmed = await modal.current?.confirm({
      title,
      children: (
        <DateTimePicker
          accessibilityLabel={title}
          initialDate={selectedTime}
          onSelected={date => {
            selectedTime = date;
          }}
        />
      ),
      confirmTitle: t('confirm'),
    });
    if (isConfirmed) onChange(dayjs(selectedTime).format(DATE_TIME_STRING_FORMAT));
  }

  return (
    <>
      <PressableScale
        accessibilityLabel={joinLabel(title, detail)}
        hitSlop={4}
        onPress={choose}
        style={[styles.row, { backgroundColor: colors.card }]}
      >
        <Icon fill={color} />
        <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
        <Text style={[styles.detail, { color: colors.text }]}>{detail}</Text>
        <Icons.px24.ChevronRight fill={colors.border} />
      </PressableScale>
      <BaseModal ref={modal} closeOnBackdropPress />
    </>
  );
}

interface OnboardingPageMealOfTheDayProps extends PageProps<
  Pick<OnboardingData, 'firstMealTime' | 'lastMealTime'>
> {
  title: string;
}

/** Asks when the user eats the first and the last meal of the day. */
export function OnboardingPageMealOfTheDay({
  title,
  onboardingData: { firstMealTime, lastMealTime },
  updateOnboardingData,
}: OnboardingPageMealOfTheDayProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const areAnswersAtBottom = useAreAnswersAtBottom();

  return (
    <FlowPage
      isLowered={areAnswersAtBottom}
      contentStyle={areAnswersAtBottom && styles.bottomAligned}
    >
      <PageHeader title={title} style={styles.header} />
      <View style={styles.rows}>
        <TimeRow
          Icon={Icons.px24.Cup}
          color={colors.highlight}
          title={t('onboarding.pagesUpdated.mealRouting.firstMeal')}
          time={firstMealTime}
          onChange={time => updateOnboardingData({ firstMealTime: time })}
        />
        <TimeRow
          Icon={Icons.px24.Food}
          color={colors.accent}
          title={t('onboarding.pagesUpdated.mealRouting.lastMeal')}
          time={lastMealTime}
          onChange={time => updateOnboardingData({ lastMealTime: time })}
        />
      </View>
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  bottomAligned: { justifyContent: 'space-between' },
  header: { marginBottom: 40 },
  rows: { gap: 8 },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 20,
  },
  title: { ...Typography.Body17Medium, flex: 1 },
  detail: Typography.Body17Regular,
});
