/** An hour's steps, put together by the store: a phone and a watch count the same walk once. */
export interface HourOfSteps {
  /** The local date-time at which it begins, for those who walked. */
  date: string;
  /** The same moment for all time zones, in milliseconds; absent where the store knows local time only. */
  startsAt?: number;
  count: number;
}

export interface Workout {
  /** The store's number for its kind. */
  type: number;
  /** What the catalogue of activities knows that kind by, if it does. */
  key: string | number;
  title: string;
  /** Milliseconds since the epoch, as is the end. */
  startsAt: number;
  endsAt: number;
  /** Absent when the store didn't tell. */
  kcal?: number;
  /** The app that recorded it. */
  source: string;
}

export type HealthPermission = 'granted' | 'refused' | 'notInstalled' | 'updateRequired';

/** The phone's keeper of steps and workouts, which this app only reads. */
export interface HealthStore {
  /** Whether a device like this can have one. */
  isSupported: boolean;
  /** Asks the person for what is missing, if that is wanted. Fails when the store can't say. */
  getPermission(mayAsk: boolean): Promise<HealthPermission>;
  /** Opens the page on which the person allows the reading. */
  openSettings(): Promise<void>;
  /** The ends are local midnights, full hours or moments within one hour. */
  readSteps(from: Date, to: Date): Promise<HourOfSteps[]>;
  readWorkouts(from: Date, to: Date): Promise<Workout[]>;
  /**
   * The moment since which it hands over every workout that it has, so that a missing one was deleted;
   * never (`Infinity`) while it may be keeping them to itself.
   */
  getCompleteWorkoutsStart(): Promise<number>;
  /** Whether a failed reading was the fault of what was read: the store answers other questions. */
  isResponsive(): Promise<boolean>;
}
