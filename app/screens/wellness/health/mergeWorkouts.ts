import dayjs from 'dayjs';
import { type Workout } from '@/platform/health/healthStore.types';
import { type PhysicalActivity, PhysicalActivityKey } from '@/app/state/body/types';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';

const MINUTE_MS = 60_000;

const getLength = ({ startsAt, endsAt }: Workout) => endsAt - startsAt;

/** Whether more than half of the shorter workout overlaps with the longer one. */
const isSameWorkout = (a: Workout, b: Workout) =>
  Math.min(a.endsAt, b.endsAt) - Math.max(a.startsAt, b.startsAt) >
  Math.min(getLength(a), getLength(b)) / 2;

/** Several apps can record the same workout. Keeps the longest record with calories. */
export function removeDuplicates(workouts: readonly Workout[]): Workout[] {
  const kept: Workout[] = [];
  const sorted = [...workouts].sort(
    (a, b) => Number(!!b.kcal) - Number(!!a.kcal) || getLength(b) - getLength(a),
  );
  for (const workout of sorted)
    if (!kept.some(other => isSameWorkout(other, workout))) kept.push(workout);
  return kept;
}

/** `startOf('hour')` would return the first of two equal hours when clocks are turned back. */
const getHourEnd = (time: number) =>
  time - (time % MINUTE_MS) + (60 - dayjs(time).minute()) * MINUTE_MS;

/** Returns the periods in which to read the steps of workouts: split at full hours, without overlaps. */
export function splitAtFullHours(workouts: readonly Workout[], from: number, to: number) {
  const parts: [from: number, to: number][] = [];
  let end = from;
  const periods = workouts
    .map(({ startsAt, endsAt, timeZoneShift = 0 }) => ({
      startsAt: startsAt + timeZoneShift,
      endsAt: endsAt + timeZoneShift,
    }))
    .sort((a, b) => a.startsAt - b.startsAt);
  for (const { startsAt, endsAt } of periods) {
    for (let start = Math.max(startsAt, end); start < Math.min(endsAt, to); start = end) {
      end = Math.min(endsAt, to, getHourEnd(start));
      parts.push([start, end]);
    }
  }
  return parts;
}

const appleKeys: unknown[] = Object.values(PhysicalActivityKey);
const toKey = (key: string | number): PhysicalActivity['key'] =>
  typeof key === 'number' || appleKeys.includes(key) ? (key as PhysicalActivity['key']) : undefined;

/** Converts workouts to activities. `stored` are the activities of the same period. */
export const mergeWorkouts = (
  stored: readonly PhysicalActivity[],
  workouts: readonly Workout[],
): PhysicalActivity[] =>
  workouts.map(({ type, key, title, startsAt, endsAt, kcal }) => {
    const existing = stored.find(activity => activity.startsAt === startsAt);
    // Keeps the local time after the user has travelled to another time zone.
    const date = existing?.date ?? dayjs(startsAt).format(DATE_TIME_STRING_FORMAT);
    return {
      id: `${date} / ${type}`,
      date,
      key: toKey(key),
      title,
      durationInMinutes: Math.floor((endsAt - startsAt) / MINUTE_MS),
      caloriesBurned: Math.round(kcal ?? existing?.caloriesBurned ?? 0),
      startsAt,
      fromHealthApp: true,
    };
  });
