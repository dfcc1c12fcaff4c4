import dayjs, { type Dayjs } from 'dayjs';
import { PBRedux } from '@/framework/redux/PBRedux';
import { reportError } from '@/platform/errors/errors';
import { healthStore } from '@/platform/health/healthStore';
import { toDayKey } from '@/app/state/dates';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { findDeletedSteps, mergeSteps } from './mergeSteps';
import { mergeWorkouts, removeDuplicates, splitAtFullHours } from './mergeWorkouts';

const HOUR_MS = 3_600_000;
/**
 * An interrupted import continues after its last batch. Health Connect returns at most 5000 hourly
 * totals at once, which are 208 days.
 */
const DAYS_PER_BATCH = 30;
/**
 * Read again by each import: watches and some apps deliver their data several days late, and users
 * correct or delete records.
 */
const OVERLAP_DAYS = 7;
/** The first import of a day also finds what arrived weeks late. */
const DAILY_OVERLAP_DAYS = 28;
/** Two days longer than any import reads again, since midnights move when travelling. */
const DAYS_WITH_HOURLY_STEPS = DAILY_OVERLAP_DAYS + 2;

const getProfile = () => Selectors.UserProperties.getState(store.getState());

/** Skips unreadable hours by bisection. Rejects if the health store doesn't respond. */
async function readSkippingErrors<Item>(
  read: (from: Date, to: Date) => Promise<Item[]>,
  from: number,
  to: number,
  onSkip: () => void,
): Promise<Item[]> {
  try {
    return await read(new Date(from), new Date(to));
  } catch (error) {
    if (!(await healthStore.isResponsive())) throw error;
    const hours = Math.floor((to - from) / HOUR_MS);
    if (hours <= 1) {
      reportError(error, 'warning');
      onSkip();
      return [];
    }
    const middle = from + Math.floor(hours / 2) * HOUR_MS;
    return [
      ...(await readSkippingErrors(read, from, middle, onSkip)),
      ...(await readSkippingErrors(read, middle, to, onSkip)),
    ];
  }
}

async function importDays(from: Dayjs, to: Dayjs, shouldContinue: () => boolean) {
  const [start, end] = [from.valueOf(), to.valueOf()];
  let isComplete = true;
  const read = <Item>(
    readItems: (from: Date, to: Date) => Promise<Item[]>,
    periodStart: number,
    periodEnd: number,
  ) => readSkippingErrors(readItems, periodStart, periodEnd, () => (isComplete = false));

  // Workouts that began on the day before can continue after midnight.
  const workouts = removeDuplicates(
    await read(healthStore.readWorkouts, from.subtract(1, 'day').valueOf(), end),
  );
  const hours = await read(healthStore.readSteps, start, end);
  // Steps during workouts are read separately, since hourly totals can't be split.
  const withCalories = workouts.filter(({ kcal }) => kcal);
  const workoutHours = await Promise.all(
    splitAtFullHours(withCalories, start, end).map(part => read(healthStore.readSteps, ...part)),
  );
  const completeSince = await healthStore.getCompleteWorkoutsStart();
  if (!shouldContinue()) return;

  // Records without `startsAt` were read by local time, or are the sum of a day.
  const [firstDay, endDay] = [toDayKey(from), toDayKey(to)];
  const isInPeriod = ({ date, startsAt }: { date: string; startsAt?: number }) =>
    startsAt === undefined
      ? date >= firstDay && date < endDay
      : startsAt >= start && startsAt < end;

  const state = store.getState();
  const storedSteps = Selectors.Steps.selectAll(state).filter(isInPeriod);
  const steps = mergeSteps(storedSteps, hours, workoutHours.flat());
  const deletedSteps = isComplete ? findDeletedSteps(storedSteps, steps) : [];
  store.dispatch(Actions.Steps.upsertMany([...steps, ...deletedSteps]));

  const storedWorkouts = Selectors.PhysicalActivities.selectAll(state).filter(
    activity => activity.fromHealthApp && isInPeriod(activity),
  );
  const activities = mergeWorkouts(
    storedWorkouts,
    workouts.filter(({ startsAt }) => startsAt >= start),
  );
  store.dispatch(Actions.PhysicalActivities.upsertMany(activities));
  const ids = new Set(activities.map(({ id }) => id));
  for (const { id, date, startsAt = dayjs(date).valueOf() } of storedWorkouts)
    if (isComplete && startsAt >= completeSince && !ids.has(id))
      store.dispatch(Actions.PhysicalActivities.removeOne(id));
}

/** First day to import. Never before the first launch. */
function getFirstDay(now: Dayjs): Dayjs {
  const state = store.getState();
  const { healthSyncedUntil, healthLastSyncDate } = getProfile();
  const firstUse = dayjs(PBRedux.Selectors.Feedback.getState(state).firstLaunchDate);
  // The clock may have been changed since the first launch.
  const firstDay = (firstUse.isBefore(now) ? firstUse : now.subtract(1, 'day')).startOf('day');

  const lastSync = dayjs(healthSyncedUntil ?? healthLastSyncDate ?? NaN);
  const hasRecords =
    state.steps.ids.length > 0 ||
    Selectors.PhysicalActivities.selectAll(state).some(({ fromHealthApp }) => fromHealthApp);
  // Without records, earlier imports may have lacked access, which Apple Health doesn't report.
  if (!hasRecords || !lastSync.isBefore(now)) return firstDay;
  const overlapDays = lastSync.isSame(now, 'day') ? OVERLAP_DAYS : DAILY_OVERLAP_DAYS;
  const overlapStart = lastSync.subtract(overlapDays, 'days').startOf('day');
  return overlapStart.isBefore(firstDay) ? firstDay : overlapStart;
}

export async function importHealth(shouldContinue: () => boolean): Promise<void> {
  const now = dayjs();
  const end = now.startOf('day').add(1, 'day');
  let from = getFirstDay(now);

  while (from.isBefore(end) && shouldContinue()) {
    const next = from.add(DAYS_PER_BATCH, 'days').startOf('day');
    const to = next.isBefore(end) ? next : end;
    await importDays(from, to, shouldContinue);
    if (!shouldContinue()) return;

    const syncedUntil = to.isBefore(now) ? to : now;
    store.dispatch(
      Actions.UserProperties.update({
        // Only for older app versions, which import again from a minute before the last import.
        healthLastSyncDate: syncedUntil.subtract(1, 'minute').format(DATE_TIME_STRING_FORMAT),
        healthSyncedUntil: syncedUntil.toISOString(),
      }),
    );
    from = to;
  }
  const firstDay = now.subtract(DAYS_WITH_HOURLY_STEPS, 'days');
  store.dispatch(Actions.Steps.sumDaysBefore(toDayKey(firstDay)));
}
