import 'fake-indexeddb/auto';
import { act } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { i18n } from '@/framework/i18n/i18n';
import { Notifications } from '@/framework/notifications/Notifications';
import { PushService } from '@/framework/push/PushService';
import { setSharedValues } from '@/framework/shared';
import { notificationScheduler } from '@/platform/notifications/notifications';
import { pushClient } from '@/platform/notifications/push';
import { settings } from '@/platform/settings';
import { makeRoot } from '@/tests/makeRoot';
import { useNotifications } from './useNotifications';

function Home() {
  useNotifications();
  return null;
}

function createEventSource<Event>() {
  const listeners = new Set<(event: Event) => void>();
  const add = (listener: (event: Event) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return { listeners, add, emit: (event: Event) => listeners.forEach(listen => listen(event)) };
}

test('reschedules when the store changes or the user returns, until all data is deleted', async () => {
  vi.useFakeTimers({ now: new Date('2026-03-26T10:00') });
  setSharedValues({ APP_NAME: 'trivelon', store });
  i18n.loadLocales({ en: async () => ({ default: {} }) }, () => {});
  await i18n.ready;

  const appState = createEventSource<AppStateStatus>();
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => ({
    remove: appState.add(listener),
  }));
  const pushUser = createEventSource<string | undefined>();
  vi.spyOn(pushClient, 'onUserChange').mockImplementation(pushUser.add);
  const login = vi.spyOn(pushClient, 'login');
  settings.ONESIGNAL_API_KEY = 'key';
  PushService.init();
  const scheduleReminders = vi.spyOn(Notifications, 'injectNotifications');
  const countSchedulesAfter = async (ms: number) => {
    scheduleReminders.mockClear();
    await act(() => vi.advanceTimersByTimeAsync(ms));
    return scheduleReminders.mock.calls.length;
  };

  const root = makeRoot();
  await act(async () =>
    root.render(
      <Provider store={store}>
        <Home />
      </Provider>,
    ),
  );
  expect(scheduleReminders).toHaveBeenCalledTimes(1);
  expect(store.getState().notifications).toMatchObject({
    isEnabled: true,
    isPermissionsWereRequested: true,
  });
  expect(await countSchedulesAfter(2000)).toBe(1);
  expect(await countSchedulesAfter(60_000)).toBe(0);

  const completeOnboarding = (completeOnboardingDate: string) =>
    act(async () => store.dispatch(Actions.UserProperties.update({ completeOnboardingDate })));
  await completeOnboarding('2026-03-26 09:00:00');
  expect(await countSchedulesAfter(1900)).toBe(0);
  // Phones suspend the timers of apps in the background.
  scheduleReminders.mockClear();
  await act(async () => appState.emit('background'));
  expect(scheduleReminders).toHaveBeenCalledTimes(1);
  await act(async () => appState.emit('active'));
  expect(await countSchedulesAfter(60_000)).toBe(1);

  await completeOnboarding('2026-03-26 09:30:00');
  expect(await countSchedulesAfter(1900)).toBe(0);
  expect(await countSchedulesAfter(60_000)).toBe(1);

  await act(async () => {
    appState.emit('background');
    appState.emit('active');
  });
  expect(await countSchedulesAfter(1900)).toBe(0);
  expect(await countSchedulesAfter(60_000)).toBe(1);

  const optIn = vi.spyOn(pushClient, 'optIn');
  const optOut = vi.spyOn(pushClient, 'optOut');
  await act(() => Notifications.toggle(false));
  expect(optOut).toHaveBeenCalledTimes(1);
  expect(optIn).not.toHaveBeenCalled();
  await act(() => Notifications.toggle(true));
  expect(optIn).toHaveBeenCalledTimes(1);
  expect(optOut).toHaveBeenCalledTimes(1);

  login.mockClear();
  pushUser.emit('external-id');
  expect(login).not.toHaveBeenCalled();
  pushUser.emit(undefined);
  expect(login).toHaveBeenCalledExactlyOnceWith(store.getState().userProperties.uuid);

  // Leaves a debounced update pending, which deleting the data must cancel.
  await completeOnboarding('2026-03-26 09:45:00');
  expect(await notificationScheduler.getScheduled()).not.toEqual([]);
  const logout = vi.spyOn(pushClient, 'logout');
  optOut.mockClear();
  await act(async () => {
    store.dispatch(Actions.Global.clearAllData());
    root.unmount();
  });
  expect(await countSchedulesAfter(60_000)).toBe(0);
  expect(await notificationScheduler.getScheduled()).toEqual([]);
  expect(optOut).toHaveBeenCalled();
  expect(logout).toHaveBeenCalledTimes(1);
  expect(pushUser.listeners.size + appState.listeners.size).toBe(0);
});
