import { AppState } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { type AttributionClient, TrackingStatus } from '@/platform/attribution/attribution.types';

vi.mock('@/platform/os', () => ({ isIOS: () => true, isAndroid: () => false }));

const client = {
  start: vi.fn(),
  endFirstSessionDelay: vi.fn(),
  getDeviceId: vi.fn(async () => null),
  getAttribution: vi.fn(async () => undefined),
  getTrackingStatus: vi.fn(),
  requestTracking: vi.fn(),
} satisfies AttributionClient;
vi.mock('@/platform/attribution/attribution', () => ({ attributionClient: client }));

let events: string[];

/** Loads the modules again to reset their state. */
async function startService() {
  vi.resetModules();
  const { Analytics } = await import('@/framework/analytics/Analytics');
  vi.spyOn(Analytics, 'appTracking').mockImplementation((step, value) => {
    events.push(value ? `${step}: ${value}` : step);
  });
  const { AttributionService } = await import('./AttributionService');
  AttributionService.init('key');
  return (await import('./AppTracking')).AppTracking;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('active');
  events = [];
});

test('applies an earlier decision without requesting the permission again', async () => {
  const tracking = await startService();
  client.getTrackingStatus.mockResolvedValue(TrackingStatus.denied);
  const callback = vi.fn();

  await tracking.requestPermission(callback);
  await tracking.requestPermission(callback);
  expect(events).toEqual([
    'Check permission: denied',
    'Final: denied',
    'Adjust: endFirstSessionDelay:final_denied',
  ]);
  expect(callback.mock.calls).toEqual([[false]]);
  expect(client.requestTracking).not.toHaveBeenCalled();
});

test('requests the permission if it is undecided', async () => {
  const tracking = await startService();
  client.getTrackingStatus.mockResolvedValue(TrackingStatus.notDetermined);
  client.requestTracking.mockResolvedValue(TrackingStatus.authorized);

  await tracking.requestPermission();
  expect(events.slice(0, 4)).toEqual([
    'Check permission: not_determined',
    'Show',
    'Callback: authorized',
    'Final: authorized',
  ]);
});

test('checks an error status three more times, then ends the delay of the first session', async () => {
  const tracking = await startService();
  client.getTrackingStatus.mockResolvedValue(TrackingStatus.error);

  await tracking.requestPermission();
  await vi.advanceTimersByTimeAsync(7999);
  expect(client.getTrackingStatus).toHaveBeenCalledTimes(3);
  await vi.advanceTimersByTimeAsync(1);
  expect(client.getTrackingStatus).toHaveBeenCalledTimes(4);
  expect(events.slice(-2)).toEqual([
    'Recheck: max_retries_reached',
    'Adjust: endFirstSessionDelay:max_retries',
  ]);
});

test('ends the delay and does not try again if reading the status throws', async () => {
  const tracking = await startService();
  client.getTrackingStatus.mockRejectedValue(new Error('gone'));

  await expect(tracking.requestPermission()).rejects.toThrow('gone');
  await tracking.requestPermission();
  expect(client.getTrackingStatus).toHaveBeenCalledTimes(1);
  expect(client.endFirstSessionDelay).toHaveBeenCalledTimes(1);
});
