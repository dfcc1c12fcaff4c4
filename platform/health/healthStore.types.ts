/** Steps in one hour, merged by the store: a phone and a watch count the same walk once. */
export interface HourlySteps {
  /** Start of the hour in the user's local time, as `YYYY-MM-DD HH:mm:ss`. */
  date: string;
  /** Timestamp of the same moment. Missing if the store only provides local times. */
  startsAt?: number;
  count: number;
}

export interface Workout {
  /** The store's number for the activity type. */
  type: number;
  /** On iOS, the name of the activity type (see `PhysicalActivityKey`). On Android, its number. */
  key: string | number;
  title: string;
  /** Timestamp in milliseconds, like `endsAt`. */
  startsAt: number;
  endsAt: number;
  /**
   * Milliseconds to add to these times for `readSteps`, if it finds steps by their local time and the
   * phone’s time zone has changed since the workout.
   */
  timeZoneShift?: number;
  kcal?: number;
}

export type HealthPermission = 'granted' | 'denied' | 'notInstalled' | 'updateRequired';

/** Read-only access to Apple Health or Health Connect. */
export interface HealthStore {
  /** Whether the device can have a health store. Android determines it shortly after the start. */
  isSupported(): boolean;
  /** Returns a function that unsubscribes. */
  onSupportChange(listener: () => void): () => void;
  /** Requests missing permissions if `shouldRequest` is true. Throws if the status can't be determined. */
  getPermission(shouldRequest: boolean): Promise<HealthPermission>;
  openSettings(): Promise<void>;
  /** Android counts hours from `from`: pass midnights, full hours or times within the same hour. */
  readSteps(from: Date, to: Date): Promise<HourlySteps[]>;
  readWorkouts(from: Date, to: Date): Promise<Workout[]>;
  /**
   * Start of the period for which the store returns every workout, so that a missing one counts as
   * deleted. `Infinity` if some may be withheld.
   */
  getCompleteWorkoutsStart(): Promise<number>;
  /** Whether a test query works after a failed read. If so, only some of the data is unreadable. */
  isResponsive(): Promise<boolean>;
}
