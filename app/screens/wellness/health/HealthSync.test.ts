import { beforeEach, expect, it, test, vi } from 'vitest';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { HealthSync, syncHealthSilently } from './HealthSync';

const phone = vi.hoisted(() => ({
  getPermission: (): string => 'granted',
  shouldRequestArgs: [] as boolean[],
}));

vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('@/framework/i18n/i18n', () => ({
  i18n: { t: (key: string) => key, onLanguageChanged: () => {} },
}));
vi.mock('@/platform/alerts/alert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/health/healthStore', () => ({
  healthStore: {
    async getPermission(shouldRequest: boolean) {
      phone.shouldRequestArgs.push(shouldRequest);
      return phone.getPermission();
    },
    readSteps: async () => [],
    readWorkouts: async () => [],
  },
}));

const isEnabled = () => store.getState().userProperties.healthEnabled;

beforeEach(() => {
  vi.clearAllMocks();
  phone.shouldRequestArgs = [];
  store.dispatch(Actions.UserProperties.update({ healthEnabled: false }));
});

test.each([
  ['granted', true, [], 0],
  ['denied', false, ['healthConnectPermissionsAlert.title'], 0],
  ['notInstalled', false, ['healthConnectNotInstalledAlert.title'], 0],
  ['updateRequired', false, [], 0],
  ['fails', false, [], 1],
])('connecting with the permission result "%s"', async (permission, enabled, alerts, reports) => {
  const events = vi.spyOn(AnalyticsEvents.Wellness, 'action').mockImplementation(() => {});
  phone.getPermission = () => {
    if (permission === 'fails') throw new Error('The service is unavailable');
    return permission;
  };
  await HealthSync.init();
  expect(isEnabled()).toBe(enabled);
  expect(vi.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(alerts);
  expect(reportError).toHaveBeenCalledTimes(reports);
  expect(events).toHaveBeenCalledWith('Health Connect Integration', { enabled });
});

it('updates silently when permissions change in the phone’s settings', async () => {
  phone.getPermission = () => 'granted';
  await syncHealthSilently();
  expect(isEnabled()).toBe(true);
  phone.getPermission = () => 'denied';
  await syncHealthSilently();
  expect(isEnabled()).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
  expect(phone.shouldRequestArgs).toEqual([false, false]);
});
