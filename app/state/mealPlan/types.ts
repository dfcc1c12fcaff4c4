/** In display order. The values are stored, and part of translation keys. */
export enum MealSlot {
  breakfast = 'breakfast',
  lunch = 'lunch',
  dinner = 'dinner',
  snack = 'snack',
}

export type MealPlanEntry = {
  slot: MealSlot;
  dishId: string;
  /** Scales the portion and nutrients of the dish, from 0.6 to 1.6. */
  multiplier: number;
};

export type MealPlanDay = {
  date: string;
  /** At most one per slot, in display order. */
  entries: MealPlanEntry[];
};

export const getDishIds = (days: readonly MealPlanDay[]) =>
  days.flatMap(day => day.entries.map(entry => entry.dishId));
