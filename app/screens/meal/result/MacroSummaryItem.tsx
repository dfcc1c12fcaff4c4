import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FitText, TextGroup } from '@/app/ui/text';
import { type IconComponent } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface MacroSummaryItemProps {
  label: string;
  /** In grams, rounded. */
  value: number;
  Icon: IconComponent;
  iconFill: string;
}

function useMacroSummaryItemStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    // Long labels use the space of their neighbors, but leave enough for a readable value.
    column: { flexGrow: 1, flexShrink: 1, minWidth: 72, gap: 4 },
    label: { ...Typography.Footnote13Semibold, color: colors.textSecondary },
    line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 28 },
    value: { ...Typography.Rounded22Semibold, color: colors.text, flexShrink: 1 },
  });
}

export function MacroSummaryItem({ label, value, Icon, iconFill }: MacroSummaryItemProps) {
  const { t } = useTranslation();
  const styles = useMacroSummaryItemStyles();

  return (
    <TextGroup style={styles.column}>
      <FitText style={styles.label}>{label}</FitText>
      <View style={styles.line}>
        <Icon width={24} height={24} fill={iconFill} />
        <FitText style={styles.value}>{`${value} ${t('meal.metricGram')}`}</FitText>
      </View>
    </TextGroup>
  );
}
