import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { toPortions } from '@/app/state/formulas/MealAmountUtils';
import { round, roundMacros } from '@/app/state/formulas/MathUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { isInServings } from '../amount/mealAmount';
import { useMealResultSheetStyles } from './MealResultSheet.styles';
import { MacrosButton } from './MacrosButton';
import { useCurrentMeal } from './useCurrentMeal';
import { useAmountText } from './useAmountText';

/** Amount, calories and macronutrients. Each opens the editor. */
export function MealTiles({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useMealResultSheetStyles();
  const meal = useCurrentMeal();
  const getAmountText = useAmountText();
  const { devShowAdvancedNutrients } = useAppSelector(Selectors.UserProperties.getState);

  const { amount, amountPerServing, units, macrosTotal } = meal;
  const isByServings = isInServings(meal);
  const formatGrams = (value: number) => `${roundMacros(value)} ${t('meal.metricGram')}`;
  const { carbs, protein, fats, fiber, sugar, water, sodium } = macrosTotal;

  const macros = [
    {
      title: t('meal.carbs'),
      text: formatGrams(carbs),
      Icon: Icons.px20.Carbs,
      iconFill: colors.carbs,
    },
    {
      title: t('meal.protein'),
      text: formatGrams(protein),
      Icon: Icons.px20.Protein,
      iconFill: colors.protein,
    },
    { title: t('meal.fat'), text: formatGrams(fats), Icon: Icons.px20.Fat, iconFill: colors.fat },
  ];
  // Only visible to developers, therefore not translated.
  const advancedNutrients = [
    { title: 'Клетчатка', text: formatGrams(fiber) },
    { title: 'Сахар', text: formatGrams(sugar) },
    { title: 'Вода', text: `${roundMacros(water)} ${t('meal.metricMl')}` },
    { title: 'Натрий', text: `${round(sodium, 3)} ${t('meal.metricGram')}` },
  ];

  return (
    <>
      <View style={styles.tiles}>
        <MacrosButton
          title={t(isByServings ? 'meal.serving' : 'meal.amount')}
          text={
            isByServings
              ? `${round(toPortions(amount, amountPerServing), 1)}`
              : getAmountText(amount, units, roundMacros)
          }
          size="default"
          onPress={onPress}
        />
        <MacrosButton
          title={t('meal.calories')}
          text={numberToStringWithSpaces(roundMacros(macrosTotal.kcal))}
          size="default"
          onPress={onPress}
        />
      </View>
      <View style={styles.tiles}>
        {macros.map(macro => (
          <MacrosButton key={macro.title} {...macro} size="small" onPress={onPress} />
        ))}
      </View>
      {devShowAdvancedNutrients && (
        <View style={styles.tiles}>
          {advancedNutrients.map(nutrient => (
            <MacrosButton key={nutrient.title} {...nutrient} size="small" onPress={onPress} />
          ))}
        </View>
      )}
    </>
  );
}
