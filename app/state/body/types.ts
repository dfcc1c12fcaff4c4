/** One weight a day. */
export interface WeightEntry {
  date: string;
  /** Kilograms. */
  value: number;
  imgPath?: string;
  imgThumbPath?: string;
}

/** A sample of the phone's step counter. */
export interface StepsEntry {
  /** The date-time of its start, which is also its key. */
  date: string;
  count: number;
  caloriesBurned: number;
  /** The same moment for all time zones, in milliseconds, where the phone tells it. */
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
  /** The date-time of its start. */
  date: string;
  durationInMinutes: number;
  caloriesBurned: number;
  /** A `PhysicalActivityKey` on iOS, the number of an exercise type on Android. */
  key?: PhysicalActivityKey | number;
  /** What the phone's health store calls it. */
  title?: string;
  /** What an activity described in free text was understood as. */
  titleKey?: string;
  fromHealthApp?: boolean;
  /** The moment of its start for all time zones, in milliseconds, if the health store brought it. */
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
  /** Millilitres, as the goal was when the day began. */
  volumeGoal: number;
  /** Millilitres. */
  totalVolume: number;
  items: WaterEntry[];
}

/** The daily goal in millilitres. */
export const GOAL_WATER = 2500;

/** Steps a day, the same for everybody. */
export const GOAL_STEPS = 10_000;
