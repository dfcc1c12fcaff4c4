/** At most one per day. */
export interface WeightEntry {
  date: string;
  /** Kilograms. */
  value: number;
  imgPath?: string;
  imgThumbPath?: string;
}

/** The steps of an hour, or of a whole day in the past. */
export interface StepsEntry {
  /** Local time, which is also the ID. Minutes and seconds only make it unique. */
  date: string;
  count: number;
  caloriesBurned: number;
  /** The start as a timestamp, which doesn't depend on the time zone. Some entries lack it. */
  startsAt?: number;
}

export enum PhysicalActivityKey {
  walking = 'Walking',
  running = 'Running',
  cycling = 'Cycling',
  elliptical = 'Elliptical',
  traditionalStrengthTraining = 'TraditionalStrengthTraining',
  swimming = 'Swimming',
  stairClimbing = 'StairClimbing',
  highIntensityIntervalTraining = 'HighIntensityIntervalTraining',
  jumpRope = 'JumpRope',
  yoga = 'Yoga',
  functionalStrengthTraining = 'FunctionalStrengthTraining',
  mixedCardio = 'MixedCardio',
  coreTraining = 'CoreTraining',
  rowing = 'Rowing',
  hiking = 'Hiking',
  pilates = 'Pilates',
  dance = 'CardioDance',
}

export interface PhysicalActivity {
  id: string;
  /** Local start time. */
  date: string;
  durationInMinutes: number;
  caloriesBurned: number;
  /** A `PhysicalActivityKey` on iOS, the number of an exercise type on Android. */
  key?: PhysicalActivityKey | number;
  /** The name in the phone's health store. */
  title?: string;
  /** The name that was recognised in the user's description, not a translation key. */
  titleKey?: string;
  fromHealthApp?: boolean;
  /** The start as a timestamp, which doesn't depend on the time zone. Some activities lack it. */
  startsAt?: number;
}

export interface WaterEntry {
  id: string;
  /** Millilitres. */
  volume: number;
  datetime: string;
}

export interface WaterDay {
  date: string;
  /** Millilitres. Past days keep the goal they were created with. */
  volumeGoal: number;
  totalVolume: number;
  items: WaterEntry[];
}

/** Millilitres per day. */
export const GOAL_WATER = 2500;

export const GOAL_STEPS = 10_000;
