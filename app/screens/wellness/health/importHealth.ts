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

const HOUR = 3_600_000;
/** Health Connect hands over no more than 5,000 hours at once. */
const DAYS_AT_ONCE = 30;
/** So late may a watch deliver, or an app that writes once a day. */
const DAYS_READ_AGAIN = 7;
/** Once a day it is looked what the person has corrected or deleted since, as far as Android tells. */
const DAYS_REVISED = 28;
/** What the store takes in without keeping the screen waiting. */
const BATCH_SIZE = 100;

const getProfile = () => Selectors.UserProperties.getState(store.getState());

interface Reading<Item> {
  items: Item[];
  /** Something in between couldn't be read. */
  isPartial: boolean;
}

/** Reads around the hours that the store can't hand over. Fails when it answers nothing at all. */
async function readSkippingErrors<Item>(
  read: (from: Date, to: Date) => Promise<Item[]>,
  from: number,
  to: number,
): Promise<Reading<Item>> {
  try {
    return { items: await read(new Date(from), new Date(to)), isPartial: false };
  } catch (error) {
    if (!(await healthStore.isResponsive())) throw error;
    const hours = Math.floor((to - from) / HOUR);
    if (hours <= 1) {
      reportError(error, 'warning');
      return { items: [], isPartial: true };
    }
    const middle = from + Math.floor(hours / 2) * HOUR;
    const first = await readSkippingErrors(read, from, middle);
    const second = await readSkippingErrors(read, middle, to);
    return {
      items: [...first.items, ...second.items],
      isPartial: first.isPartial || second.isPartial,
    };
  }
}

/** Lets the screen draw between two portions. */
const pause = () => new Promise(resolve => setTimeout(resolve));

async function saveInBatches<Item>(
  items: readonly Item[],
  shouldContinue: () => boolean,
  save: (portion: Item[]) => void,
) {
  for (let at = 0; at < items.length && shouldContinue(); at += BATCH_SIZE) {
    save(items.slice(at, at + BATCH_SIZE));
    await pause();
  }
}

/** The stored records of those days, and of the ones around them: time zones can be crossed. */
function selectAround<Entry extends { date: string }>(entries: Entry[], from: Dayjs, to: Dayjs) {
  const [first, last] = [from.subtract(2, 'days'), to.add(2, 'days')].map(day =>
    day.format(DATE_TIME_STRING_FORMAT),
  );
  return entries.filter(({ date }) => date >= first! && date < last!);
}

async function importDays(from: Dayjs, to: Dayjs, shouldContinue: () => boolean) {
  const [start, end] = [from.valueOf(), to.valueOf()];
  const steps = await readSkippingErrors(healthStore.readSteps, start, end);
  const workouts = await readSkippingErrors(healthStore.readWorkouts, start, end);
  const wholeSince = workouts.isPartial ? Infinity : await healthStore.getCompleteWorkoutsStart();

  const imported = Selectors.PhysicalActivities.selectAll(store.getState()).filter(
    ({ fromHealthApp }) => fromHealthApp,
  );
  const { changed, gone, counted } = mergeWorkouts(
    selectAround(imported, from, to),
    workouts.items,
    moment => moment >= Math.max(start, wholeSince) && moment < end,
  );
  const workoutSteps = await readWorkoutSteps(
    counted.filter(({ caloriesBurned }) => caloriesBurned > 0),
    { from: start, to: end },
    async (pieceStart, pieceEnd) =>
      (await readSkippingErrors(healthStore.readSteps, pieceStart, pieceEnd)).items,
  );
  if (!shouldContinue()) return;

  const entries = mergeSteps({
    stored: selectAround(Selectors.Steps.selectAll(store.getState()), from, to),
    hours: steps.items,
    workoutSteps,
    whole: steps.isPartial ? undefined : { from: start, to: end },
  });
  await saveInBatches(entries, shouldContinue, portion =>
    store.dispatch(Actions.Steps.upsertMany(portion)),
  );
  await saveInBatches(changed, shouldContinue, portion =>
    store.dispatch(Actions.PhysicalActivities.upsertMany(portion)),
  );
  if (!shouldContinue()) return;
  for (const { id } of gone) store.dispatch(Actions.PhysicalActivities.removeOne(id));
}

/** The first day to read: never one before the first launch. */
function findStart(now: Dayjs): Dayjs {
  const state = store.getState();
  const { healthSyncedUntil, healthLastSyncDate } = getProfile();
  const launch = dayjs(PBRedux.Selectors.Feedback.getState(state).firstLaunchDate);
  const firstDay = (launch.isBefore(now) ? launch : now.subtract(1, 'day')).startOf('day');

  const last = dayjs(healthSyncedUntil ?? healthLastSyncDate ?? NaN);
  const hasRecords =
    state.steps.ids.length > 0 ||
    Selectors.PhysicalActivities.selectAll(state).some(({ fromHealthApp }) => fromHealthApp);
  // Apple Health shows nothing, and says nothing, until the person lets the app read.
  if (!hasRecords || !last.isBefore(now)) return firstDay;
  const again = last
    .startOf('day')
    .subtract(last.isSame(now, 'day') ? DAYS_READ_AGAIN : DAYS_REVISED, 'days');
  return again.isBefore(firstDay) ? firstDay : again;
}

/** Takes over what the health store has, month by month, for as long as it is wanted. */
export async function importHealth(shouldContinue: () => boolean): Promise<void> {
  const { steps, physicalActivities } = store.getState();
  for (const slice of [steps, physicalActivities]) await loadLazySlice(slice);
  const now = dayjs();
  const end = now.startOf('day').add(1, 'day');
  let from = findStart(now);

  while (from.isBefore(end) && shouldContinue()) {
    const next = from.add(DAYS_AT_ONCE, 'days');
    const to = next.isBefore(end) ? next : end;
    await importDays(from, to, shouldContinue);
    if (!shouldContinue()) return;

    const done = to.isBefore(now) ? to : now;
    store.dispatch(
      Actions.UserProperties.update({
        healthLastSyncDate: done.subtract(1, 'minute').format(DATE_TIME_STRING_FORMAT),
        healthSyncedUntil: done.toISOString(),
      }),
    );
    from = to;
  }
}
