import dayjs from 'dayjs';
import { type Workout } from '@/platform/health/healthStore.types';
import { type PhysicalActivity, PhysicalActivityKey } from '@/app/state/body/types';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { getUniqueDate } from './recordDates';

const MINUTE_MS = 60_000;

type RecordedTime = Pick<Workout, 'startsAt' | 'endsAt'> & { source?: string };

/** A workout that remains after merging, with its start and end. */
export type CountedWorkout = RecordedTime & Pick<PhysicalActivity, 'caloriesBurned'>;

const getLength = ({ startsAt, endsAt }: RecordedTime) => endsAt - startsAt;

/** Whether two apps recorded the same workout: more than half of the shorter one overlaps. */
const isSameWorkout = (a: RecordedTime, b: RecordedTime) =>
  a.source !== b.source &&
  Math.min(a.endsAt, b.endsAt) - Math.max(a.startsAt, b.startsAt) >
    Math.min(getLength(a), getLength(b)) / 2;

function toCounted(activity: PhysicalActivity): CountedWorkout {
  const { startsAt = dayjs(activity.date).valueOf(), durationInMinutes, caloriesBurned } = activity;
  return { startsAt, endsAt: startsAt + durationInMinutes * MINUTE_MS, caloriesBurned };
}

const appleKeys: unknown[] = Object.values(PhysicalActivityKey);
const toKey = (key: string | number): PhysicalActivity['key'] =>
  typeof key === 'number' || appleKeys.includes(key) ? (key as PhysicalActivity['key']) : undefined;

/**
 * Merges imported workouts with the stored ones. If several apps recorded the same workout, the
 * stored one is kept, or else the longest. `isComplete` returns whether the health store's data is
 * complete at a given time.
 */
export function mergeWorkouts(
  stored: readonly PhysicalActivity[],
  workouts: readonly Workout[],
  isComplete: (moment: number) => boolean,
) {
  const toDate = ({ startsAt }: Workout) => dayjs(startsAt).format(DATE_TIME_STRING_FORMAT);
  const toId = (date: string, { type }: Workout) => `${date} / ${type}`;

  const findExisting = (workout: Workout) =>
    stored.find(({ id, startsAt }) =>
      startsAt === undefined
        ? id === toId(toDate(workout), workout)
        : startsAt === workout.startsAt && id.endsWith(` / ${workout.type}`),
    );
  const imported = workouts
    .filter(workout => getLength(workout) >= 0)
    .map(workout => ({ workout, existing: findExisting(workout) }))
    .sort(
      (a, b) =>
        Number(!!b.existing) - Number(!!a.existing) ||
        getLength(b.workout) - getLength(a.workout) ||
        a.workout.startsAt - b.workout.startsAt ||
        (a.workout.source < b.workout.source ? -1 : 1),
    );

  const matched = new Set(imported.map(({ existing }) => existing));
  const unmatched = stored.filter(activity => !matched.has(activity));
  // Records of older app versions have no `startsAt`, so their time zone is unknown: keep them.
  const isDeleted = ({ startsAt }: PhysicalActivity) =>
    startsAt !== undefined && isComplete(startsAt);
  const counted = unmatched.filter(activity => !isDeleted(activity)).map(toCounted);
  const merged = new Map<string, PhysicalActivity>();
  for (const { workout, existing } of imported) {
    if (!existing && counted.some(other => isSameWorkout(other, workout))) continue;
    const isTaken = (date: string) => {
      const id = toId(date, workout);
      const other = merged.get(id) ?? stored.find(activity => activity.id === id);
      return other?.startsAt !== undefined && other.startsAt !== workout.startsAt;
    };
    const date = existing?.date ?? getUniqueDate(toDate(workout), isTaken);
    const id = existing?.id ?? toId(date, workout);
    const caloriesBurned = Math.round(workout.kcal ?? 0) || (existing?.caloriesBurned ?? 0);
    counted.push({ ...workout, caloriesBurned });
    merged.set(id, {
      id,
      date,
      key: toKey(workout.key),
      title: workout.title,
      durationInMinutes: Math.floor(getLength(workout) / MINUTE_MS),
      caloriesBurned,
      startsAt: workout.startsAt,
      fromHealthApp: true,
    });
  }
  return {
    changed: [...merged.values()],
    /** Workouts that were deleted from the health store. */
    deleted: unmatched.filter(isDeleted),
    /** All remaining workouts, without duplicates. */
    counted,
  };
}
