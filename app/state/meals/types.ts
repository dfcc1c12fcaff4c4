/** Local calendar day, by which daily records are stored. */
export const DATE_STRING_FORMAT = 'YYYY-MM-DD';

/** Local date-time. Its strings sort chronologically. */
export const DATE_TIME_STRING_FORMAT = 'YYYY-MM-DD HH:mm:ss';

export enum MealUnits {
  g = 'g',
  ml = 'ml',
}

/** Whether a meal is displayed and edited by its amount or its servings. */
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

/** Energy in kilocalories, all others in grams. */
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

export interface Portion {
  amount: number;
  macrosPerUnit: Macros;
}

export interface MealIngredient extends Portion {
  name: string;
  units: MealUnits;
  macrosTotal: Macros;
}

export interface MealDietaryTag {
  title: string;
  status: MealDietaryTagStatus;
}

export interface MealRecord extends Portion {
  id: string;
  name: string;
  /** `DATE_TIME_STRING_FORMAT`; ISO 8601 in UTC for the oldest meals. */
  datetime: string;
  /** Health score from 1 to 10. */
  usefulness?: number;
  imgPath?: string;
  imgThumbPath?: string;
  units: MealUnits;
  amountPerServing: number;
  displayMode: MealDisplayMode;
  macrosTotal: Macros;
  dietaryTags?: MealDietaryTag[];
  ingredients?: MealIngredient[];
}

/** Input for the store, which calculates the totals. */
export type EditableIngredient = Omit<MealIngredient, 'macrosTotal'> & { macrosTotal?: Macros };

/** Input for the store, which sets the ID and calculates the totals. */
export type EditableMeal = Omit<MealRecord, 'id' | 'macrosTotal' | 'ingredients'> & {
  id?: string;
  macrosTotal?: Macros;
  ingredients?: EditableIngredient[];
};

export interface MealsDiaryDay {
  date: string;
  macrosTotal: Macros;
  /** The day's calorie goal. Some old days have none. */
  kcalNorm?: number;
  /** Burned calories in `kcalNorm`. Older days don't have it and include all of them. */
  burnedKcal?: number;
  /** Sorted by time. */
  meals: MealRecord[];
}
