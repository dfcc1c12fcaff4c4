import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type StepsEntry } from '@/app/state/body/types';
import { getUniqueDate, toHourKey } from './recordDates';

const KCAL_PER_STEP = 0.05;

/** Where the sum of a day's hours is rounded, and not each of them, it is the store's own. */
function roundWithinDays(hours: HourlySteps[]): HourlySteps[] {
  const sums = new Map<string, number>();
  return hours.map(hour => {
    const day = hour.date.slice(0, 10);
    const before = sums.get(day) ?? 0;
    sums.set(day, before + hour.count);
    return { ...hour, count: Math.round(before + hour.count) - Math.round(before) };
  });
}

interface MergedSteps {
  /** What is stored of the days that were read, and around them. */
  stored: readonly StepsEntry[];
  hours: readonly HourlySteps[];
  /** The steps of workouts by `toHourKey`: they burn nothing beside them. */
  workoutSteps: ReadonlyMap<string, number>;
  /** The moments between which the hours were read, if none is missing. */
  whole?: { from: number; to: number };
}

/**
 * What is to be stored after the hours were read, perhaps once more. A day of which the store tells
 * nothing keeps what it had; on others, what isn't among the hours any more counts for nothing.
 */
export function mergeSteps({ stored, hours, workoutSteps, whole }: MergedSteps): StepsEntry[] {
  const byDate = new Map(stored.map(entry => [entry.date, entry]));
  const byStart = new Map(stored.map(entry => [entry.startsAt, entry]));
  const merged = new Map<string, StepsEntry>();
  const left = new Map(workoutSteps);

  /** An hour that comes twice shares its workouts' steps. */
  function takeExercised({ date, count }: HourlySteps): number {
    const key = toHourKey(date);
    const taken = Math.min(left.get(key) ?? 0, count);
    left.set(key, (left.get(key) ?? 0) - taken);
    return taken;
  }

  for (const hour of roundWithinDays([...hours])) {
    const { startsAt, count } = hour;
    if (count <= 0) continue;
    const known = startsAt === undefined ? undefined : byStart.get(startsAt);
    const isTaken = (date: string) => {
      const other = merged.get(date) ?? byDate.get(date);
      return other?.startsAt !== undefined && other.startsAt !== startsAt;
    };
    const date = known?.date ?? getUniqueDate(hour.date, isTaken);
    const caloriesBurned = Math.round((count - takeExercised(hour)) * KCAL_PER_STEP);
    merged.set(date, { date, count, caloriesBurned, ...(startsAt !== undefined && { startsAt }) });
  }
  if (!whole) return [...merged.values()];

  const days = new Set([...merged.keys()].map(date => date.slice(0, 10)));
  const isGone = ({ date, count, startsAt = whole.from }: StepsEntry) =>
    count > 0 &&
    !merged.has(date) &&
    days.has(date.slice(0, 10)) &&
    startsAt >= whole.from &&
    startsAt < whole.to;
  const gone = stored.filter(isGone).map(entry => ({ ...entry, count: 0, caloriesBurned: 0 }));
  return [...merged.values(), ...gone];
}
