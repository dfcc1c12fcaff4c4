import dayjs from 'dayjs';
import { type HourlySteps } from '@/platform/health/healthStore.types';
import { type CountedWorkout } from './mergeWorkouts';
import { toHourKey } from './recordDates';

interface Span {
  from: number;
  to: number;
}

/** The times of the workouts between those moments, each once, in pieces that lie within an hour. */
function findExercise(workouts: readonly CountedWorkout[], whole: Span): Span[] {
  const pieces: Span[] = [];
  let done = whole.from;
  for (const { startsAt, endsAt } of [...workouts].sort((a, b) => a.startsAt - b.startsAt)) {
    const end = Math.min(endsAt, whole.to);
    for (let from = Math.max(startsAt, done); from < end; from = done) {
      done = Math.min(end, dayjs(from).startOf('hour').add(1, 'hour').valueOf());
      pieces.push({ from, to: done });
    }
  }
  return pieces;
}

/**
 * The steps that were taken during workouts, by their hour: what those burned is counted with the
 * workout. The health store has to be asked, since an hour's total doesn't tell.
 */
export async function readWorkoutSteps(
  workouts: readonly CountedWorkout[],
  whole: Span,
  read: (from: number, to: number) => Promise<readonly HourlySteps[]>,
): Promise<Map<string, number>> {
  const workoutSteps = new Map<string, number>();
  const pieces = findExercise(workouts, whole);
  const hours = await Promise.all(pieces.map(({ from, to }) => read(from, to)));
  for (const { date, count } of hours.flat()) {
    const key = toHourKey(date);
    workoutSteps.set(key, (workoutSteps.get(key) ?? 0) + count);
  }
  return workoutSteps;
}
