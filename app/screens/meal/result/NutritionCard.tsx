import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { roundMacros } from '@/app/state/formulas/MathUtils';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { TextGroup, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getCardStyles } from './getCardStyles';
import { MacroSummaryItem } from './MacroSummaryItem';
import { useCurrentMeal } from './useCurrentMeal';

const EDIT_HIT_SLOP = 12;

function useNutritionCardStyles() {
  const colors = useTheme();
  const isLarge = useIsLargeText();

  return StyleSheet.create({
    ...getCardStyles(colors),
    box: { paddingVertical: 20, paddingHorizontal: 24, gap: 12 },
    top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    edit: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 28,
      paddingHorizontal: 10,
      borderRadius: 14,
      backgroundColor: colors.background,
    },
    editText: { ...Typography.Caption11CapsSemibold, color: colors.text },
    calories: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
    number: { ...Typography.Rounded40Bold, color: colors.text },
    unit: { ...Typography.Rounded22Semibold, color: colors.text },
    line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.fill },
    macros: { flexDirection: isLarge ? 'column' : 'row', gap: 8 },
  });
}

/** Without `onEdit`, the card is read-only. */
export function NutritionCard({ onEdit }: { onEdit?: () => void }) {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const colors = useTheme();
  const styles = useNutritionCardStyles();
  const { kcal, carbs, protein, fats } = useCurrentMeal().macrosTotal;

  const macros = [
    { label: t('meal.carbs'), value: carbs, Icon: Icons.px24.Carbs, iconFill: colors.brand },
    {
      label: t('meal.protein'),
      value: protein,
      Icon: Icons.px24.Protein,
      iconFill: colors.protein,
    },
    { label: t('mealEdit.fat'), value: fats, Icon: Icons.px24.Fat, iconFill: colors.fat },
  ];

  return (
    <View style={[styles.card, styles.box]}>
      <View style={styles.top}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('meal.caloriesMacros')}
        </Text>
        {onEdit && (
          <PressableScale
            accessibilityLabel={`${t('meal.edit')}${colon}${t('meal.caloriesMacros')}`}
            hitSlop={EDIT_HIT_SLOP}
            onPress={onEdit}
            style={styles.edit}
          >
            <Icons.px12.Edit fill={colors.text} />
            <Text style={styles.editText}>{t('meal.edit')}</Text>
          </PressableScale>
        )}
      </View>
      <TextGroup style={styles.calories}>
        <Text style={styles.number}>{numberToStringWithSpaces(roundMacros(kcal))}</Text>
        <Text style={styles.unit}>{t('kCalories')}</Text>
      </TextGroup>
      <View style={styles.line} />
      <View style={styles.macros}>
        {macros.map(({ value, ...macro }) => (
          <MacroSummaryItem key={macro.label} {...macro} value={roundMacros(value)} />
        ))}
      </View>
    </View>
  );
}
