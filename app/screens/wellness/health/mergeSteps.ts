import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type StepsEntry } from '@/app/state/body/types';

const KCAL_PER_STEP = 0.05;

/**
 * Converts hourly steps to entries. `stored` are the entries of the same period. `workoutHours` are
 * the steps taken during workouts, whose calories are counted with the workout.
 */
export function mergeSteps(
  stored: readonly StepsEntry[],
  hours: readonly HourlySteps[],
  workoutHours: readonly HourlySteps[],
): StepsEntry[] {
  const storedDates = new Map(stored.map(({ startsAt, date }) => [startsAt, date]));
  // Keeps the local time after the user has travelled to another time zone.
  const toDate = ({ startsAt, date }: HourlySteps) =>
    (startsAt && storedDates.get(startsAt)) || `${date.slice(0, 13)}:00:00`;

  const workoutSteps = new Map<string, number>();
  for (const hour of workoutHours)
    workoutSteps.set(toDate(hour), (workoutSteps.get(toDate(hour)) ?? 0) + hour.count);

  const entries = new Map<string, StepsEntry>();
  for (const hour of hours) {
    if (hour.count <= 0) continue;
    const date = toDate(hour);
    // Two hours have the same local time when the clock is turned back.
    const { count, startsAt } = entries.get(date) ?? { count: 0, startsAt: hour.startsAt };
    entries.set(date, { date, startsAt, count: count + hour.count, caloriesBurned: 0 });
  }
  return [...entries.values()].map(({ date, startsAt, count }) => ({
    date,
    startsAt,
    count: Math.round(count),
    caloriesBurned: Math.round(Math.max(0, count - (workoutSteps.get(date) ?? 0)) * KCAL_PER_STEP),
  }));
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
