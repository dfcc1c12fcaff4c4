import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type StepsEntry } from '@/app/state/body/types';

const KCAL_PER_STEP = 0.05;

/** Rounded down, since hours start at half past in some time zones. */
const toUtcHour = (startsAt: number | undefined) =>
  startsAt && new Date(startsAt).toISOString().slice(0, 13);

/**
 * Converts hourly steps to entries. `stored` are the entries of the same period. `workoutHours` are
 * the steps taken during workouts, whose calories are counted with the workout.
 */
export function mergeSteps(
  stored: readonly StepsEntry[],
  hours: readonly HourlySteps[],
  workoutHours: readonly HourlySteps[],
): StepsEntry[] {
  const storedDates = new Map(stored.map(({ startsAt, date }) => [toUtcHour(startsAt), date]));

  function toDate({ startsAt, date }: HourlySteps): string {
    const localHour = date.slice(0, 13);
    const utcHour = toUtcHour(startsAt);
    if (!utcHour) return `${localHour}:00:00`;
    // Stored hours keep their day after the user has travelled to another time zone. In new ones,
    // the day and hour in UTC replace the minutes and seconds, since local times can repeat: 14:00 in
    // Berlin on 12 March is `2026-03-12 14:12:13`.
    return storedDates.get(utcHour) ?? `${localHour}:${utcHour.slice(8).replace('T', ':')}`;
  }

  const workoutSteps = new Map<string, number>();
  for (const hour of workoutHours)
    workoutSteps.set(toDate(hour), (workoutSteps.get(toDate(hour)) ?? 0) + hour.count);

  return hours
    .filter(({ count }) => count > 0)
    .map(hour => {
      const { startsAt, count } = hour;
      const date = toDate(hour);
      const otherSteps = Math.max(0, count - (workoutSteps.get(date) ?? 0));
      const caloriesBurned = Math.round(otherSteps * KCAL_PER_STEP);
      return { date, startsAt, count: Math.round(count), caloriesBurned };
    });
}

/**
 * Returns the stored hours that the health store no longer has, set to 0. Keeps days without any
 * data, which may just be unreadable.
 */
export function findDeletedSteps(
  stored: readonly StepsEntry[],
  imported: readonly StepsEntry[],
): StepsEntry[] {
  const dates = new Set(imported.map(({ date }) => date));
  const days = new Set(imported.map(({ date }) => date.slice(0, 10)));
  return stored
    .filter(({ date }) => !dates.has(date) && days.has(date.slice(0, 10)))
    .map(entry => ({ ...entry, count: 0, caloriesBurned: 0 }));
}
