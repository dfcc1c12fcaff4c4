import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { FitText, TextGroup, useIsLargeText } from '@/app/ui/text';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';
import { ProgressBar } from './ProgressBar';
import { getWeightProgress } from './weightProgress';

interface WeightStatProps {
  title: string;
  value: string;
  color?: string;
}

function WeightStat({ title, value, color }: WeightStatProps) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();

  return (
    <TextGroup style={[styles.stat, isLargeText && styles.fullWidth]}>
      <Text style={[styles.title, { color: colors.textSecondary }]}>{title}</Text>
      <FitText style={[styles.value, { color: color ?? colors.text }]}>{value}</FitText>
    </TextGroup>
  );
}

interface WeightWidgetProps {
  isMetric: boolean;
  /** In kilograms, like `initialWeight`. */
  currentWeight: number;
  initialWeight: number;
}

/** Card with the weight change so far and the progress towards the target weight. */
export function WeightWidget({ isMetric, currentWeight, initialWeight }: WeightWidgetProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isolate = useBidiIsolate();
  const arrow = useIsRightToLeft() ? '←' : '→';
  const { usageTarget, targetWeight } = useAppSelector(Selectors.UserProperties.getState);
  const { change, isSetback, isMaintaining, percent, deviation } = getWeightProgress({
    current: currentWeight,
    initial: initialWeight,
    target: targetWeight,
    usageTarget,
  });
  const unit = WeightUtils.getUnit(t, isMetric);
  const signedChange = `${change > 0 ? '+' : ''}${WeightUtils.toDisplayWeight(change, isMetric)}`;
  const formatWeight = (kilograms: number) => WeightUtils.formatWeight(t, kilograms, isMetric);

  return (
    <View style={[styles.card, { backgroundColor: colors.background }]}>
      <View style={styles.row}>
        <WeightStat
          title={t(change < 0 ? 'youHaveLost' : 'youHaveGained')}
          value={`${isolate(signedChange)} ${unit}`}
          color={isSetback ? colors.textDanger : colors.textAccent}
        />
        <WeightStat title={t('currentWeight')} value={formatWeight(currentWeight)} />
      </View>
      <View style={[styles.divider, { backgroundColor: colors.fill }]} />
      {isMaintaining ? (
        <View style={styles.row}>
          <WeightStat title={t('deviation')} value={`${deviation}%`} />
          {!!targetWeight && (
            <WeightStat title={t('desiredWeight')} value={formatWeight(targetWeight)} />
          )}
        </View>
      ) : (
        <TextGroup>
          <Text style={[styles.title, { color: colors.textSecondary }]}>
            {t('goalReachedPercent', { value: percent })}
          </Text>
          <ProgressBar percent={percent} />
          {!!targetWeight && (
            <View style={styles.progressLabels}>
              {[formatWeight(initialWeight), arrow, formatWeight(targetWeight)].map(
                (text, index) => (
                  <Text key={index} style={[styles.progressLabel, { color: colors.text }]}>
                    {text}
                  </Text>
                ),
              )}
            </View>
          )}
        </TextGroup>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, padding: 16, gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  stat: { flex: 1, justifyContent: 'space-between', gap: 4 },
  fullWidth: { flexBasis: '100%' },
  title: Typography.Caption11CapsSemibold,
  // Leaves space for Arabic descenders.
  value: { ...Typography.Rounded28Bold, paddingBottom: 6, marginBottom: -6 },
  divider: { height: 1 },
  progressLabels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  progressLabel: Typography.Footnote13Semibold,
});
