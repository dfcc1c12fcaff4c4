/** A local calendar day, the key of everything that is kept by day. */
export const DATE_STRING_FORMAT = 'YYYY-MM-DD';

/** A local date-time. As text, two of them compare as in time. */
export const DATE_TIME_STRING_FORMAT = 'YYYY-MM-DD HH:mm:ss';

export enum MealUnits {
  g = 'g',
  ml = 'ml',
}

/** Whether a meal is shown and edited by its quantity or by its servings. */
export enum MealDisplayMode {
  amount = 'amount',
  serving = 'serving',
}

export enum MealDietaryTagStatus {
  verified = 'verified',
  attention = 'attention',
  notChecked = 'notChecked',
}

export enum MealScreenState {
  analyzing = 'analyzing',
  scanFailed = 'scanFailed',
  result = 'result',
  edit = 'edit',
}

/** Energy in kilocalories, all else in grams. */
export interface Macros {
  kcal: number;
  protein: number;
  carbs: number;
  fats: number;
  fiber: number;
  sugar: number;
  water: number;
  sodium: number;
}

/** A quantity with what one unit of it holds. */
export interface Portion {
  amount: number;
  macrosPerUnit: Macros;
}

export interface MealIngredient extends Portion {
  name: string;
  units: MealUnits;
  /** For the whole amount. */
  macrosTotal: Macros;
}

export interface MealDietaryTag {
  title: string;
  status: MealDietaryTagStatus;
}

export interface MealRecord extends Portion {
  id: string;
  name: string;
  /** When it was eaten, as `DATE_TIME_STRING_FORMAT`; in the oldest meals as ISO 8601 in UTC. */
  datetime: string;
  /** How healthy it is, from 1 to 10. */
  usefulness?: number;
  imgPath?: string;
  imgThumbPath?: string;
  units: MealUnits;
  amountPerServing: number;
  displayMode: MealDisplayMode;
  /** For the whole amount. */
  macrosTotal: Macros;
  dietaryTags?: MealDietaryTag[];
  ingredients?: MealIngredient[];
}

/** An ingredient as it is handed to the store, which works out the totals. */
export type EditableIngredient = Omit<MealIngredient, 'macrosTotal'> & { macrosTotal?: Macros };

/** A meal as it is handed to the store, which gives it an id and works out the totals. */
export type EditableMeal = Omit<MealRecord, 'id' | 'macrosTotal' | 'ingredients'> & {
  id?: string;
  macrosTotal?: Macros;
  ingredients?: EditableIngredient[];
};

export interface MealsDiaryDay {
  date: string;
  /** The sum of its meals. */
  macrosTotal: Macros;
  /** The day's goal when it was written; some old days have none. */
  kcalNorm?: number;
  /** How much burned energy that goal holds; absent in older days, whose goals hold all of it. */
  burnedKcal?: number;
  /** In the order of their times. */
  meals: MealRecord[];
}
