import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';

/** Whether the person may eat more that day, for what was burned or because of a cheat meal. */
export function selectIsGoalRaised(state: RootState, day: string): boolean {
  const { selectBurnedCaloriesByDate, selectCheatMealBonus } = Selectors.Global;
  const { addBurnedCalories } = Selectors.UserProperties.getState(state);
  const isBurnedAdded = !!addBurnedCalories && selectBurnedCaloriesByDate(day)(state) > 0;
  return isBurnedAdded || selectCheatMealBonus(state, day) > 0;
}
