import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TEXT_START } from '@/platform/device/textStart';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { HyphenatedText } from '@/app/ui/text';
import { useTitleCase } from '@/app/ui/text/titleCase';
import { type IngredientValues } from './getIngredientValues';

export interface IngredientTextsProps extends Omit<IngredientValues, 'amount' | 'units'> {
  amountText?: string;
  /** Differs between the layouts. */
  carbsColor: string;
  isDeleted: boolean;
}

function useIngredientTextsStyles(isDeleted: boolean) {
  const colors = useTheme();

  return StyleSheet.create({
    box: { gap: 6 },
    title: {
      ...Typography.Body17Semibold,
      textAlign: TEXT_START,
      color: isDeleted ? colors.textSecondary : colors.text,
      textTransform: useTitleCase(),
      textDecorationLine: isDeleted ? 'line-through' : 'none',
    },
    values: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: 8,
      rowGap: 2,
    },
    // Wrap together on narrow phones.
    macros: { flexDirection: 'row', gap: 8 },
    value: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    text: { ...Typography.Subheadline14Regular, color: colors.textSecondary },
  });
}

export function IngredientTexts({
  title,
  amountText,
  carbsColor,
  isDeleted,
  ...values
}: IngredientTextsProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useIngredientTextsStyles(isDeleted);
  const { devShowAdvancedNutrients } = useAppSelector(Selectors.UserProperties.getState);
  const calories = t('kcal', { count: values.kcal });
  const macros = [
    { Icon: Icons.px16.Carbs, color: carbsColor, value: values.carbs },
    { Icon: Icons.px16.Protein, color: colors.protein, value: values.protein },
    { Icon: Icons.px16.Fat, color: colors.fat, value: values.fat },
  ];

  return (
    <View style={styles.box}>
      <HyphenatedText style={styles.title}>{title}</HyphenatedText>
      <View style={styles.values}>
        <Text style={styles.text}>{amountText ? `${amountText} • ${calories}` : calories}</Text>
        <View style={styles.macros}>
          {macros.map(({ Icon, color, value }) => (
            <View key={color} style={styles.value}>
              <Icon fill={isDeleted ? colors.textSecondary : color} />
              <Text style={styles.text}>{value}</Text>
            </View>
          ))}
        </View>
        {devShowAdvancedNutrients && (
          <Text style={styles.text}>
            {/* Russian initials of the nutrients: texts for developers aren't translated. */}
            {`к:${values.fiber} с:${values.sugar} в:${values.water} н:${values.sodium}`}
          </Text>
        )}
      </View>
    </View>
  );
}
