import dayjs from 'dayjs';
import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type CountedWorkout } from './mergeWorkouts';
import { toHourKey } from './recordDates';

interface Span {
  from: number;
  to: number;
}

/** Splits the workouts' times at full hours, without overlaps. */
function splitAtFullHours(workouts: readonly CountedWorkout[], period: Span): Span[] {
  const spans: Span[] = [];
  let done = period.from;
  for (const { startsAt, endsAt } of [...workouts].sort((a, b) => a.startsAt - b.startsAt)) {
    const end = Math.min(endsAt, period.to);
    for (let from = Math.max(startsAt, done); from < end; from = done) {
      done = Math.min(end, dayjs(from).startOf('hour').add(1, 'hour').valueOf());
      spans.push({ from, to: done });
    }
  }
  return spans;
}

/**
 * Reads the steps taken during workouts, by hour, as their calories are counted with the workout.
 * Needs separate requests: hourly totals can't be split.
 */
export async function readWorkoutSteps(
  workouts: readonly CountedWorkout[],
  period: Span,
  read: (from: number, to: number) => Promise<readonly HourlySteps[]>,
): Promise<Map<string, number>> {
  const workoutSteps = new Map<string, number>();
  const spans = splitAtFullHours(workouts, period);
  const hours = await Promise.all(spans.map(({ from, to }) => read(from, to)));
  for (const { date, count } of hours.flat()) {
    const key = toHourKey(date);
    workoutSteps.set(key, (workoutSteps.get(key) ?? 0) + count);
  }
  return workoutSteps;
}
