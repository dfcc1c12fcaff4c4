import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { roundMacros } from '@/app/state/formulas/MathUtils';
import { toMealUnits } from '@/app/state/formulas/MealAmountUtils';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { PressableScale } from '@/app/ui/buttons';
import { FitText, HyphenatedText } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useAmountRowStyles } from '../result/AmountRow.styles';
import { getCardStyles } from '../result/getCardStyles';
import { IngredientItem } from '../result/IngredientItem';
import { NutritionCard } from '../result/NutritionCard';

const UNKNOWN_NUTRIENTS = { fiber: 0, sugar: 0, water: 0, sodium: 0 };

/** Read-only details of a planned dish. */
export function PlannedCards({ dish }: { dish: ResolvedPlanMeal }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const cardStyles = getCardStyles(colors);

  return (
    <View style={styles.cards}>
      <PlannedAmount grams={dish.portionGrams} />
      <NutritionCard />
      <View style={cardStyles.card}>
        <HyphenatedText accessibilityRole="header" style={[cardStyles.title, styles.heading]}>
          {t('mealPlan.ingredients')}
        </HyphenatedText>
        {dish.ingredients.map(({ nameKey, amount, unit, ...ingredient }, index) => (
          <IngredientItem
            key={nameKey}
            {...UNKNOWN_NUTRIENTS}
            {...ingredient}
            index={index}
            title={t(nameKey)}
            // Rounded like the ingredients of other meals.
            amount={amount && roundMacros(amount)}
            units={toMealUnits(unit) ?? MealUnits.g}
            isDeleted={false}
            isEditButtonHidden
            isSeparatorHidden={index === dish.ingredients.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

function PlannedAmount({ grams }: { grams: number }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useAmountRowStyles({ isInvalid: false });
  const [displayMode, setDisplayMode] = useState(MealDisplayMode.amount);
  const isServing = displayMode === MealDisplayMode.serving;
  const unit = t(isServing ? 'servings' : 'grams');

  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <Text style={[styles.input, { height: 'auto' }]}>{isServing ? 1 : grams}</Text>
      </View>
      <PressableScale
        accessibilityLabel={unit}
        withHaptic
        onPress={() => setDisplayMode(isServing ? MealDisplayMode.amount : MealDisplayMode.serving)}
        containerStyle={styles.switchContainer}
        style={styles.switch}
      >
        <FitText style={styles.unit}>{unit}</FitText>
        <View style={styles.arrows}>
          <Icons.px24.Arrows fill={colors.text} />
        </View>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 4 },
  heading: { marginTop: 20, marginHorizontal: 24 },
});
