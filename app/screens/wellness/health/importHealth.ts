import dayjs, { type Dayjs } from 'dayjs';
import { PBRedux } from '@/framework/redux/PBRedux';
import { reportError } from '@/platform/errors/errors';
import { healthStore } from '@/platform/health/healthStore';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { loadLazySlice } from '@/app/state/persistence/lazySlice';
import { mergeSteps } from './mergeSteps';
import { mergeWorkouts } from './mergeWorkouts';
import { readWorkoutSteps } from './readWorkoutSteps';

const HOUR_MS = 3_600_000;
/**
 * An interrupted import continues after its last batch. Health Connect returns at most 5000 hourly
 * totals at once, which are 208 days.
 */
const DAYS_PER_BATCH = 30;
/** Read again by each import, as watches and some apps deliver their data several days late. */
const OVERLAP_DAYS = 7;
/** Once a day, a longer period is read again to detect changed and deleted records. */
const DAILY_OVERLAP_DAYS = 28;
/** Small enough not to block the UI. */
const SAVE_BATCH_SIZE = 100;

const getProfile = () => Selectors.UserProperties.getState(store.getState());

interface ReadResult<Item> {
  items: Item[];
  /** Some hours couldn't be read. */
  isPartial: boolean;
}

/** Skips unreadable hours by bisection. Rejects if the health store doesn't respond. */
async function readSkippingErrors<Item>(
  read: (from: Date, to: Date) => Promise<Item[]>,
  from: number,
  to: number,
): Promise<ReadResult<Item>> {
  try {
    return { items: await read(new Date(from), new Date(to)), isPartial: false };
  } catch (error) {
    if (!(await healthStore.isResponsive())) throw error;
    const hours = Math.floor((to - from) / HOUR_MS);
    if (hours <= 1) {
      reportError(error, 'warning');
      return { items: [], isPartial: true };
    }
    const middle = from + Math.floor(hours / 2) * HOUR_MS;
    const first = await readSkippingErrors(read, from, middle);
    const second = await readSkippingErrors(read, middle, to);
    return {
      items: [...first.items, ...second.items],
      isPartial: first.isPartial || second.isPartial,
    };
  }
}

const waitForNextTask = () => new Promise(resolve => setTimeout(resolve));

async function saveInBatches<Item>(
  items: readonly Item[],
  shouldContinue: () => boolean,
  save: (batch: Item[]) => void,
) {
  for (let start = 0; start < items.length && shouldContinue(); start += SAVE_BATCH_SIZE) {
    save(items.slice(start, start + SAVE_BATCH_SIZE));
    await waitForNextTask();
  }
}

/** Stored records of the period, with two more days on both sides for time zone changes. */
function selectNearby<Entry extends { date: string }>(entries: Entry[], from: Dayjs, to: Dayjs) {
  const [first, last] = [from.subtract(2, 'days'), to.add(2, 'days')].map(day =>
    day.format(DATE_TIME_STRING_FORMAT),
  );
  return entries.filter(({ date }) => date >= first! && date < last!);
}

async function importDays(from: Dayjs, to: Dayjs, shouldContinue: () => boolean) {
  const [start, end] = [from.valueOf(), to.valueOf()];
  const steps = await readSkippingErrors(healthStore.readSteps, start, end);
  const workouts = await readSkippingErrors(healthStore.readWorkouts, start, end);
  const completeSince = workouts.isPartial
    ? Infinity
    : await healthStore.getCompleteWorkoutsStart();

  const storedWorkouts = Selectors.PhysicalActivities.selectAll(store.getState()).filter(
    ({ fromHealthApp }) => fromHealthApp,
  );
  const { changed, deleted, counted } = mergeWorkouts(
    selectNearby(storedWorkouts, from, to),
    workouts.items,
    moment => moment >= Math.max(start, completeSince) && moment < end,
  );
  // Workouts without calories don't replace the calories of their steps.
  const workoutSteps = await readWorkoutSteps(
    counted.filter(({ caloriesBurned }) => caloriesBurned > 0),
    { from: start, to: end },
    async (periodStart, periodEnd) =>
      (await readSkippingErrors(healthStore.readSteps, periodStart, periodEnd)).items,
  );
  if (!shouldContinue()) return;

  const entries = mergeSteps({
    stored: selectNearby(Selectors.Steps.selectAll(store.getState()), from, to),
    hours: steps.items,
    workoutSteps,
    completePeriod: steps.isPartial ? undefined : { from: start, to: end },
  });
  await saveInBatches(entries, shouldContinue, batch =>
    store.dispatch(Actions.Steps.upsertMany(batch)),
  );
  await saveInBatches(changed, shouldContinue, batch =>
    store.dispatch(Actions.PhysicalActivities.upsertMany(batch)),
  );
  if (!shouldContinue()) return;
  for (const { id } of deleted) store.dispatch(Actions.PhysicalActivities.removeOne(id));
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
  const overlapStart = lastSync
    .startOf('day')
    .subtract(lastSync.isSame(now, 'day') ? OVERLAP_DAYS : DAILY_OVERLAP_DAYS, 'days');
  return overlapStart.isBefore(firstDay) ? firstDay : overlapStart;
}

export async function importHealth(shouldContinue: () => boolean): Promise<void> {
  const { steps, physicalActivities } = store.getState();
  for (const slice of [steps, physicalActivities]) await loadLazySlice(slice);
  const now = dayjs();
  const end = now.startOf('day').add(1, 'day');
  let from = getFirstDay(now);

  while (from.isBefore(end) && shouldContinue()) {
    const next = from.add(DAYS_PER_BATCH, 'days');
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
}
