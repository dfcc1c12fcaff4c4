import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { type StepsEntry } from '@/app/state/body/types';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Icons } from '@/app/ui/icons';
import { TextGroup } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { ActivityRow } from './ActivityRow';

/** Total steps of the day. They can't be deleted. */
export function StepsItem({ steps, dateLabel }: { steps: StepsEntry; dateLabel: string }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <TextGroup style={[styles.item, { borderColor: colors.border }]}>
      <ActivityRow
        Icon={Icons.px32.ShoeprintsFill}
        title={t('activityHistory.steps')}
        description={t('activityHistory.stepsKcal', {
          steps: numberToStringWithSpaces(steps.count),
          kcal: steps.caloriesBurned,
        })}
        time={dateLabel}
      />
    </TextGroup>
  );
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: StyleSheet.hairlineWidth },
});
