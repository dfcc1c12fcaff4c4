import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type StepsEntry } from '@/app/state/body/types';
import { getUniqueDate, toHourKey } from './recordDates';

const KCAL_PER_STEP = 0.05;

/** Hourly totals can be fractional. Rounding their running total preserves the day's sum. */
function roundWithinDays(hours: HourlySteps[]): HourlySteps[] {
  const sums = new Map<string, number>();
  return hours.map(hour => {
    const day = hour.date.slice(0, 10);
    const previousSum = sums.get(day) ?? 0;
    sums.set(day, previousSum + hour.count);
    return { ...hour, count: Math.round(previousSum + hour.count) - Math.round(previousSum) };
  });
}

interface MergeStepsOptions {
  /** Stored entries of the imported days and those around them. */
  stored: readonly StepsEntry[];
  hours: readonly HourlySteps[];
  /** Steps during workouts, by `toHourKey`. Their calories are counted with the workout. */
  workoutSteps: ReadonlyMap<string, number>;
  /** The imported period, unless some of its hours couldn't be read. */
  completePeriod?: { from: number; to: number };
}

/**
 * Returns the entries to save after an import. Hours that the health store no longer has are set to
 * 0, except on days without any data, which may just be unreadable.
 */
export function mergeSteps({
  stored,
  hours,
  workoutSteps,
  completePeriod,
}: MergeStepsOptions): StepsEntry[] {
  const byDate = new Map(stored.map(entry => [entry.date, entry]));
  const byStart = new Map(stored.map(entry => [entry.startsAt, entry]));
  const merged = new Map<string, StepsEntry>();
  const remaining = new Map(workoutSteps);

  /** After a time zone change, two hours can have the same key and share these steps. */
  function takeWorkoutSteps({ date, count }: HourlySteps): number {
    const key = toHourKey(date);
    const taken = Math.min(remaining.get(key) ?? 0, count);
    remaining.set(key, (remaining.get(key) ?? 0) - taken);
    return taken;
  }

  for (const hour of roundWithinDays([...hours])) {
    const { startsAt, count } = hour;
    if (count <= 0) continue;
    const existing = startsAt === undefined ? undefined : byStart.get(startsAt);
    const isTaken = (date: string) => {
      const other = merged.get(date) ?? byDate.get(date);
      return other?.startsAt !== undefined && other.startsAt !== startsAt;
    };
    const date = existing?.date ?? getUniqueDate(hour.date, isTaken);
    const caloriesBurned = Math.round((count - takeWorkoutSteps(hour)) * KCAL_PER_STEP);
    merged.set(date, { date, count, caloriesBurned, ...(startsAt !== undefined && { startsAt }) });
  }
  if (!completePeriod) return [...merged.values()];

  const days = new Set([...merged.keys()].map(date => date.slice(0, 10)));
  // Without `startsAt`, an entry on an imported day counts as part of the period.
  const isDeleted = ({ date, count, startsAt = completePeriod.from }: StepsEntry) =>
    count > 0 &&
    !merged.has(date) &&
    days.has(date.slice(0, 10)) &&
    startsAt >= completePeriod.from &&
    startsAt < completePeriod.to;
  const deleted = stored
    .filter(isDeleted)
    .map(entry => ({ ...entry, count: 0, caloriesBurned: 0 }));
  return [...merged.values(), ...deleted];
}
