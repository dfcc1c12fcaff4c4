/*
 * Tests launch counting and the auth transitions on real stores. A new process is imitated by
 * importing the slices afresh, and persistence by handing one store's state to the next. The clock
 * has to be faked before that import, because the initial dates are read while the modules load.
 */
import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { type AuthUser } from './auth';

const SECOND = 1000;

/** A new app launch. */
async function startProcess(preloadedState?: object) {
  // Otherwise the import would return the cached modules, with the `firstLaunchDate` of an earlier
  // start.
  vi.resetModules();
  const { PBReducers, PBRedux } = await import('./PBRedux');
  const store = configureStore({ reducer: PBReducers, preloadedState });
  const launch = () => {
    store.dispatch(PBRedux.Actions.Feedback.addLaunch());
    return store.getState().feedback.launchingCount;
  };
  return { store, launch, ...PBRedux };
}

beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2026, 5, 1) });
});

test('only the first launch of an install counts as the first', async () => {
  const first = await startProcess();
  vi.advanceTimersByTime(9 * SECOND);
  expect(first.launch()).toBe(1);
  expect(first.Selectors.Feedback.isFirstColdStart(first.store.getState())).toBe(true);

  vi.advanceTimersByTime(60 * SECOND);
  expect((await startProcess(first.store.getState())).launch()).toBe(2);

  // Clearing restores the date of the first process, by now 69 seconds old, so the count goes from
  // 0 to 2 and not to 1.
  first.store.dispatch(first.Actions.Global.clearAllData());
  expect((await startProcess(first.store.getState())).launch()).toBe(2);
});

test('a slow first launch and an invalid date never count as the first', async () => {
  const slow = await startProcess();
  vi.advanceTimersByTime(11 * SECOND);
  expect(slow.launch()).toBe(2);

  const { store, launch, Actions } = await startProcess();
  // This text can't be parsed as a date, so the count goes from 0 to 2 and the date is replaced by
  // the current time.
  store.dispatch(Actions.Feedback.update({ firstLaunchDate: 'yesterday' }));
  expect(launch()).toBe(2);
  expect(store.getState().feedback.firstLaunchDate).toBe(new Date().toISOString());
});

test('a failed refresh keeps the signed-in user', async () => {
  const { store, Actions } = await startProcess();
  const user = { id: 'ann' } as AuthUser;
  store.dispatch(Actions.Auth.setAuthenticated({ user, sessionExpiresAt: 5 }));
  store.dispatch(Actions.Auth.setLoading('refresh'));
  store.dispatch(Actions.Auth.setError({ message: 'offline' }));
  expect(store.getState().auth).toMatchObject({ status: 'error', user, sessionExpiresAt: 5 });
});
