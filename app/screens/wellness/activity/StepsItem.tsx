import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type StepsEntry } from '@/app/state/body/types';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { ACTIVITY_HISTORY_ITEM_HEIGHT } from './ActivityHistoryItem';
import { ActivityRow } from './ActivityRow';

/** All steps of the day, which nobody can delete. */
export function StepsItem({ steps, day }: { steps: StepsEntry; day: string }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={[styles.item, { borderColor: colors.line }]}>
      <ActivityRow
        Icon={Icons.px32.ShoeprintsFill}
        title={t('activityHistory.steps')}
        description={t('activityHistory.stepsKcal', {
          steps: numberToStringWithSpaces(steps.count),
          kcal: steps.caloriesBurned,
        })}
      >
        <Text style={[styles.day, { color: colors.textQuiet }]}>{day}</Text>
      </ActivityRow>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { height: ACTIVITY_HISTORY_ITEM_HEIGHT, borderBottomWidth: 0.5 },
  day: Typography.Footnote13Regular,
});
