import dayjs from 'dayjs';
import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type CountedWorkout } from './mergeWorkouts';
import { toHourKey } from './recordDates';

interface Period {
  from: number;
  to: number;
}

/** Splits the workouts' times at full hours, without overlaps. */
function splitAtFullHours(workouts: readonly CountedWorkout[], period: Period): Period[] {
  const periods: Period[] = [];
  let coveredUntil = period.from;
  for (const { startsAt, endsAt } of [...workouts].sort((a, b) => a.startsAt - b.startsAt)) {
    const end = Math.min(endsAt, period.to);
    for (let from = Math.max(startsAt, coveredUntil); from < end; from = coveredUntil) {
      coveredUntil = Math.min(end, dayjs(from).startOf('hour').add(1, 'hour').valueOf());
      periods.push({ from, to: coveredUntil });
    }
  }
  return periods;
}

/**
 * Reads the steps taken during workouts, by hour, as their calories are counted with the workout.
 * Needs separate requests: hourly totals can't be split.
 */
export async function readWorkoutSteps(
  workouts: readonly CountedWorkout[],
  period: Period,
  read: (from: number, to: number) => Promise<readonly HourlySteps[]>,
): Promise<Map<string, number>> {
  const workoutSteps = new Map<string, number>();
  const periods = splitAtFullHours(workouts, period);
  const hours = await Promise.all(periods.map(({ from, to }) => read(from, to)));
  for (const { date, count } of hours.flat()) {
    const key = toHourKey(date);
    workoutSteps.set(key, (workoutSteps.get(key) ?? 0) + count);
  }
  return workoutSteps;
}
