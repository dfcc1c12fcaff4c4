/** The meals of a plan day, in their order; stored in the plan and part of text keys. */
export enum MealSlot {
  breakfast = 'breakfast',
  lunch = 'lunch',
  dinner = 'dinner',
  snack = 'snack',
}

export type MealPlanEntry = {
  slot: MealSlot;
  dishId: string;
  /** Scales the dish's base portion and nutrients; from 0.6 to 1.6. */
  multiplier: number;
};

export type MealPlanDay = {
  /** Local calendar day, "YYYY-MM-DD". */
  date: string;
  /** At most one for each slot, in slot order. */
  entries: MealPlanEntry[];
};

export const getDishIds = (days: readonly MealPlanDay[]) =>
  days.flatMap(day => day.entries.map(entry => entry.dishId));
