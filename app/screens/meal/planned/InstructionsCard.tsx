import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { HyphenatedText } from '@/app/ui/text';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { getCardStyles } from '../result/getCardStyles';

export function InstructionsCard({ steps }: { steps: readonly string[] }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const cardStyles = getCardStyles(colors);
  if (!steps.length) return null;

  return (
    <View style={[cardStyles.card, styles.card]}>
      <HyphenatedText accessibilityRole="header" style={cardStyles.title}>
        {t('mealPlan.instructions')}
      </HyphenatedText>
      <View role="list">
        {steps.map((step, index) => (
          <View
            key={step}
            role="listitem"
            style={[
              styles.step,
              index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.border },
            ]}
          >
            <View style={[styles.badge, { backgroundColor: colors.background }]}>
              <Text style={[styles.number, { color: colors.text }]}>{index + 1}</Text>
            </View>
            <Text style={[styles.text, { color: colors.text }]}>{step}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: 24, paddingBottom: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  badge: circle(36),
  number: Typography.Rounded17Semibold,
  text: { ...Typography.Subheadline15Regular, flex: 1 },
});
