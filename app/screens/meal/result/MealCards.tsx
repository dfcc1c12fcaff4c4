import { Keyboard, StyleSheet, View } from 'react-native';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { MealDisplayMode } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { isInServings, formatMealAmount } from '../amount/mealAmount';
import { useMealAmountInput } from '../amount/useMealAmountInput';
import { useApplyPendingEdit } from '../pendingEdit';
import { AmountRow } from './AmountRow';
import { IngredientsCard } from './IngredientsCard';
import { NutritionCard } from './NutritionCard';
import { RefineRow } from './RefineRow';
import { useCurrentMeal } from './useCurrentMeal';
import { useResultActions } from './useResultActions';
import { useTrackResult } from './useTrackResult';

const styles = StyleSheet.create({
  content: { gap: 4 },
  cards: { gap: 4 },
  dimmed: { opacity: 0.4 },
});

interface MealCardsProps {
  /** Whether the meal can be recognized again with a correction. */
  isRefinable?: boolean;
}

/** Editable amount, nutrients and ingredients of a meal. */
export function MealCards({ isRefinable = false }: MealCardsProps) {
  const { changeMeal } = useMealSession();
  const { meal: editedMeal } = useMealState();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const meal = useCurrentMeal();
  const actions = useResultActions();
  const applyPendingEdit = useApplyPendingEdit();
  const track = useTrackResult();
  const trackEdit = (field: string, before: unknown, after: unknown) =>
    track('Result Edited', { field, before, after });
  const input = useMealAmountInput({
    meal: editedMeal,
    amountText: formatMealAmount(meal, isMetric),
    isMetric,
    onApply: (before, after) => trackEdit('amount', before, after),
  });

  /** Applies the entered amount before the action runs. An invalid amount cancels the action. */
  function withAppliedAmount<Args extends unknown[]>(action: (...args: Args) => void) {
    return (...args: Args) => {
      if (!applyPendingEdit()) return;
      Keyboard.dismiss();
      action(...args);
    };
  }

  function handleDisplayModePress() {
    Haptics.tap();
    if (!editedMeal) return;
    const { amount, serving } = MealDisplayMode;
    const [before, after] = isInServings(meal) ? [serving, amount] : [amount, serving];
    trackEdit('display_mode', before, after);
    changeMeal(
      Actions.MealState.updateMealMacros({
        meal: {
          ...editedMeal,
          displayMode: after,
          // Without a serving size, the whole meal becomes one serving.
          amountPerServing: editedMeal.amountPerServing || editedMeal.amount,
        },
      }),
    );
  }

  return (
    <View style={styles.content}>
      <AmountRow input={input} onDisplayModePress={handleDisplayModePress} />
      <View style={[styles.cards, input.isFocused && styles.dimmed]}>
        <NutritionCard onEdit={withAppliedAmount(actions.openMealEdit)} />
        <IngredientsCard
          onIngredientPress={withAppliedAmount(actions.openIngredient)}
          onIngredientRevert={withAppliedAmount(actions.restoreIngredient)}
          onAdd={withAppliedAmount(actions.addIngredient)}
        />
      </View>
      {isRefinable && <RefineRow onPress={withAppliedAmount(actions.openFixResult)} />}
    </View>
  );
}
