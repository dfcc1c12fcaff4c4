import dayjs from 'dayjs';
import { type Workout } from '@/platform/health/healthStore.types';
import { type PhysicalActivity, PhysicalActivityKey } from '@/app/state/body/types';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { getUniqueDate } from './recordDates';

const MINUTE = 60_000;

type Span = Pick<Workout, 'startsAt' | 'endsAt'> & { source?: string };

/** A workout that is or will be stored, with its exact times. */
export type CountedWorkout = Span & Pick<PhysicalActivity, 'caloriesBurned'>;

const lengthOf = ({ startsAt, endsAt }: Span) => endsAt - startsAt;

/** Two apps that recorded the same exercise. */
const isSame = (a: Span, b: Span) =>
  a.source !== b.source &&
  Math.min(a.endsAt, b.endsAt) - Math.max(a.startsAt, b.startsAt) >
    Math.min(lengthOf(a), lengthOf(b)) / 2;

function toCounted(activity: PhysicalActivity): CountedWorkout {
  const { startsAt = dayjs(activity.date).valueOf(), durationInMinutes, caloriesBurned } = activity;
  return { startsAt, endsAt: startsAt + durationInMinutes * MINUTE, caloriesBurned };
}

const appleKeys: unknown[] = Object.values(PhysicalActivityKey);
const toKey = (key: string | number): PhysicalActivity['key'] =>
  typeof key === 'number' || appleKeys.includes(key) ? (key as PhysicalActivity['key']) : undefined;

/**
 * What becomes of the stored workouts after some were read, perhaps once more. Of one that several apps
 * recorded, the one that is stored already counts, else the longest. `isWhole` tells of which moments
 * the health store has said all that it has.
 */
export function mergeWorkouts(
  stored: readonly PhysicalActivity[],
  workouts: readonly Workout[],
  isWhole: (moment: number) => boolean,
) {
  const toDate = ({ startsAt }: Workout) => dayjs(startsAt).format(DATE_TIME_STRING_FORMAT);
  const toId = (date: string, { type }: Workout) => `${date} / ${type}`;

  const findKnown = (workout: Workout) =>
    stored.find(({ id, startsAt }) =>
      startsAt === undefined
        ? id === toId(toDate(workout), workout)
        : startsAt === workout.startsAt && id.endsWith(` / ${workout.type}`),
    );
  const read = workouts
    .filter(workout => lengthOf(workout) >= 0)
    .map(workout => ({ workout, known: findKnown(workout) }))
    .sort(
      (a, b) =>
        Number(!!b.known) - Number(!!a.known) ||
        lengthOf(b.workout) - lengthOf(a.workout) ||
        a.workout.startsAt - b.workout.startsAt ||
        (a.workout.source < b.workout.source ? -1 : 1),
    );

  const seen = new Set(read.map(({ known }) => known));
  const unseen = stored.filter(activity => !seen.has(activity));
  // Without its moment, a record of an older version may only have been known by another time zone's.
  const isGone = ({ startsAt }: PhysicalActivity) => startsAt !== undefined && isWhole(startsAt);
  const counted = unseen.filter(activity => !isGone(activity)).map(toCounted);
  const merged = new Map<string, PhysicalActivity>();
  for (const { workout, known } of read) {
    if (!known && counted.some(other => isSame(other, workout))) continue;
    const isTaken = (date: string) => {
      const id = toId(date, workout);
      const other = merged.get(id) ?? stored.find(activity => activity.id === id);
      return other?.startsAt !== undefined && other.startsAt !== workout.startsAt;
    };
    const date = known?.date ?? getUniqueDate(toDate(workout), isTaken);
    const id = known?.id ?? toId(date, workout);
    const caloriesBurned = Math.round(workout.kcal ?? 0) || (known?.caloriesBurned ?? 0);
    counted.push({ ...workout, caloriesBurned });
    merged.set(id, {
      id,
      date,
      key: toKey(workout.key),
      title: workout.title,
      durationInMinutes: Math.floor(lengthOf(workout) / MINUTE),
      caloriesBurned,
      startsAt: workout.startsAt,
      fromHealthApp: true,
    });
  }
  return {
    changed: [...merged.values()],
    /** What the health store no longer has. */
    gone: unseen.filter(isGone),
    /** All that burn something now, each exercise once. */
    counted,
  };
}
