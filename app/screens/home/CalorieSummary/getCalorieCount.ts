import { MARGIN_ABOVE_GOAL } from '@/app/state/meals/mealsDiarySelectors';

export type CalorieMode = 'remaining' | 'eaten';

/** `isOverGoal` allows a small margin above the goal. */
export function getCalorieCount(mode: CalorieMode, eaten: number, goal: number) {
  const isOverGoal = eaten - goal > MARGIN_ABOVE_GOAL;
  if (mode === 'eaten') {
    return { labelKey: 'main.calorieSummary.eaten', count: Math.round(eaten), isOverGoal } as const;
  }
  return {
    labelKey: eaten >= goal ? 'main.calorieSummary.overBy' : 'main.calorieSummary.left',
    count: Math.round(Math.abs(goal - eaten)),
    isOverGoal,
  } as const;
}
