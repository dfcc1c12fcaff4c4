import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { type LaunchContextInput } from './SessionLaunchContext';

const MINUTE = 60_000;

/** A new app launch. */
async function startProcess() {
  vi.resetModules();
  const { PBReducers } = await import('@/framework/redux/PBRedux');
  const { setSharedValues } = await import('@/framework/shared');
  const { Analytics } = await import('@/framework/analytics/Analytics');
  setSharedValues({ store: configureStore({ reducer: PBReducers }) });
  const launch = await import('./SessionLaunchContext');
  const { SessionManager } = await import('./SessionManager');
  const track = vi.spyOn(Analytics, 'track').mockReturnValue();
  return {
    ...launch,
    SessionManager,
    /** Properties of the sessions that have started since the last call. */
    consumeStarts() {
      const properties = track.mock.calls.map(call => call[1]);
      track.mockClear();
      return properties;
    },
  };
}

beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2026, 5, 1) });
});

test('a cold start waits a second for a push notification, then reports the pressed reminder', async () => {
  const { SessionManager, SessionLaunchContext, consumeStarts } = await startProcess();
  const { SessionLaunchPromiseCase, SessionLaunchSource } = await import('./SessionLaunchContext');
  const url = 'trivelon://diary';

  void SessionManager.onColdStartSession();
  SessionLaunchContext.completeCase(SessionLaunchPromiseCase.Local, {
    source: SessionLaunchSource.localReminder,
    payload: { notificationId: 'lunch' },
  });
  SessionLaunchContext.completeCase(SessionLaunchPromiseCase.Deeplink, {
    source: SessionLaunchSource.deeplink,
    payload: { url },
  });
  await vi.advanceTimersByTimeAsync(999);
  expect(consumeStarts()).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(consumeStarts()).toEqual([
    {
      reason: 'cold start',
      launchSource: 'localReminder',
      launchPayload: { notificationId: 'lunch' },
    },
  ]);
});

/** Returns to the app after a while. A push is pressed `pressedMs` after the return. */
async function returnToApp(awayMs: number, pressedMs?: number) {
  const { SessionManager, SessionLaunchContext, SessionLaunchSource, consumeStarts } =
    await startProcess();
  void SessionManager.onColdStartSession();
  await vi.advanceTimersByTimeAsync(5000);
  consumeStarts();

  const press: LaunchContextInput = { source: SessionLaunchSource.push };
  SessionManager.onAppBackground();
  await vi.advanceTimersByTimeAsync(awayMs);
  if (pressedMs !== undefined && pressedMs <= 0) {
    SessionLaunchContext.setContext({ ...press, timestamp: Date.now() + pressedMs });
  }
  SessionManager.onAppForeground();
  if (pressedMs !== undefined && pressedMs > 0) {
    await vi.advanceTimersByTimeAsync(pressedMs);
    SessionLaunchContext.setContext(press);
  }
  return { SessionManager, consumeStarts };
}

test.each([
  ['14:59 minutes', 15 * MINUTE - 1000, undefined, []],
  ['15 minutes', 15 * MINUTE, undefined, [['organic', 15 * MINUTE]]],
  ['40 days', 40 * 24 * 60 * MINUTE, undefined, [['organic', 30 * 24 * 60 * MINUTE]]],
  ['an hour, by a push', 60 * MINUTE, -2000, [['push', 60 * MINUTE]]],
  ['an hour, by a push reported late', 60 * MINUTE, 500, [['push', 60 * MINUTE]]],
  ['an hour, long after a push', 60 * MINUTE, -4000, [['organic', 60 * MINUTE]]],
])('returning after %s', async (_, awayMs, pressedMs, expected) => {
  const { consumeStarts } = await returnToApp(awayMs, pressedMs);
  await vi.advanceTimersByTimeAsync(2000);
  const starts = consumeStarts().map(start => [start?.launchSource, start?.inactivityMs]);
  expect(starts).toEqual(expected);
});

test('leaving again within a second of a return does not start a session', async () => {
  const { SessionManager, consumeStarts } = await returnToApp(60 * MINUTE);
  await vi.advanceTimersByTimeAsync(500);
  SessionManager.onAppInactive();
  await vi.advanceTimersByTimeAsync(5000);
  expect(consumeStarts()).toEqual([]);
});
