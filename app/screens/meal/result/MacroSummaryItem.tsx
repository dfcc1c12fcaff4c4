import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { type IconComponent } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface MacroSummaryItemProps {
  label: string;
  /** In grams, rounded. */
  value: number;
  Icon: IconComponent;
  iconFill: string;
}

/** Narrower windows have no room for "150 g" thrice in large figures. */
const ROOMY_WIDTH = 360;

function useMacroSummaryItemStyles() {
  const { C3, C5 } = useTheme();
  const isRoomy = useWindowDimensions().width >= ROOMY_WIDTH;
  const figures = isRoomy ? Typography.Rounded22Semibold : Typography.Rounded17Semibold;

  return StyleSheet.create({
    column: { flex: 1, gap: 4 },
    label: { ...Typography.Footnote13Semibold, color: C5 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 28 },
    value: { ...figures, color: C3, flexShrink: 1 },
  });
}

/** One macronutrient of a meal. Several in a row share its width. */
export function MacroSummaryItem({ label, value, Icon, iconFill }: MacroSummaryItemProps) {
  const { t } = useTranslation();
  const styles = useMacroSummaryItemStyles();

  return (
    <View style={styles.column}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <View style={styles.line}>
        <Icon width={24} height={24} fill={iconFill} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {`${value} ${t('meal.metricGram')}`}
        </Text>
      </View>
    </View>
  );
}
