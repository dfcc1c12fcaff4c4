import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { FitText, useIsLargeText } from '@/app/ui/text';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';
import { ProgressBar } from './ProgressBar';
import { getWeightProgress } from './weightProgress';

interface NutritionKeyProps {
  title: string;
  value: string;
  color?: string;
}

function Figure({ title, value, color }: NutritionKeyProps) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();

  return (
    <View style={[styles.figure, isLargeText && styles.ownLine]}>
      <Text style={[styles.title, { color: colors.textSecondary }]}>{title}</Text>
      <FitText style={[styles.value, { color: color ?? colors.text }]}>{value}</FitText>
    </View>
  );
}

interface WeightWidgetProps {
  isMetric: boolean;
  /** Both in kilograms. */
  currentWeight: number;
  initialWeight: number;
}

/** How far the person has come, in the direction of their goal. */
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
  const signed = `${change > 0 ? '+' : ''}${WeightUtils.getNumber(change, isMetric)}`;
  const write = (kilograms: number) => WeightUtils.getWeight(t, kilograms, isMetric);

  return (
    <View style={[styles.card, { backgroundColor: colors.background }]}>
      <View style={styles.row}>
        <Figure
          title={t(change < 0 ? 'youHaveLost' : 'youHaveGained')}
          value={`${isolate(signed)} ${unit}`}
          color={isSetback ? colors.textDanger : colors.textAccent}
        />
        <Figure title={t('currentWeight')} value={write(currentWeight)} />
      </View>
      <View style={[styles.divider, { backgroundColor: colors.fill }]} />
      {isMaintaining ? (
        <View style={styles.row}>
          <Figure title={t('deviation')} value={`${deviation}%`} />
          {!!targetWeight && <Figure title={t('desiredWeight')} value={write(targetWeight)} />}
        </View>
      ) : (
        <View>
          <Text style={[styles.title, { color: colors.textSecondary }]}>
            {t('goalReachedPercent', { value: percent })}
          </Text>
          <ProgressBar percent={percent} />
          {!!targetWeight && (
            <View style={styles.way}>
              {[write(initialWeight), arrow, write(targetWeight)].map((text, index) => (
                <Text key={index} style={[styles.end, { color: colors.text }]}>
                  {text}
                </Text>
              ))}
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, padding: 16, gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  figure: { flex: 1, justifyContent: 'space-between', gap: 4 },
  ownLine: { flexBasis: '100%' },
  title: Typography.Caption11CapsSemibold,
  // Room for what Arabic letters reach below the line.
  value: { ...Typography.Rounded28Bold, paddingBottom: 6, marginBottom: -6 },
  divider: { height: 1 },
  way: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  end: Typography.Footnote13Semibold,
});
