/*
 * Tests the player with a haptic module whose play and cancel functions are mocks, and with fake
 * timers in place of real waiting. The tests cover the stored capability answer, a retry after a
 * failed read and the timing of loops.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createHapticModule } from '@/platform/haptics/createHapticModule';
import { HapticPlayer } from './HapticEngine';
import { HapticUtils } from './HapticUtils';

const pattern = { hapticEvents: [HapticUtils.getTransientHaptic(0.7, 1, 100)] };

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('reads the capabilities of a device without haptics once, and plays nothing', async () => {
  const module = createHapticModule({ isSupported: false, play: vi.fn(), cancel: vi.fn() });
  const getCapabilities = vi.spyOn(module, 'getDeviceCapabilities');
  const vibrate = vi.spyOn(module, 'vibrate');
  const engine = new HapticPlayer(module);

  engine.vibrate(pattern);
  await vi.runAllTimersAsync();
  // Uses the stored answer, so the capability count stays at 1.
  engine.vibrate(pattern);
  await vi.runAllTimersAsync();

  expect(getCapabilities).toHaveBeenCalledTimes(1);
  expect(vibrate).not.toHaveBeenCalled();
});

test('reads the capabilities again after an error', async () => {
  const play = vi.fn();
  const module = createHapticModule({ isSupported: true, play, cancel: vi.fn() });
  // Rejects once only; the second request reaches the real method and plays.
  vi.spyOn(module, 'getDeviceCapabilities').mockRejectedValueOnce(new Error('busy'));
  const engine = new HapticPlayer(module);

  engine.vibrate(pattern);
  await vi.runAllTimersAsync();
  expect(play).not.toHaveBeenCalled();
  engine.vibrate(pattern);
  await vi.runAllTimersAsync();
  expect(play).toHaveBeenCalledTimes(1);
});

test('plays a loop until it is stopped, and can pause it', async () => {
  const play = vi.fn();
  const engine = new HapticPlayer(createHapticModule({ isSupported: true, play, cancel: vi.fn() }));
  // Reads the capabilities first, so that the loop starts without waiting for them.
  await engine.getIsDeviceCanVibrate();

  engine.vibrateInLoop(pattern);
  await vi.advanceTimersByTimeAsync(250);
  // With a 100 ms pattern, plays start at 0, 100 and 200 ms.
  expect(play).toHaveBeenCalledTimes(3);
  engine.pauseVibration();
  await vi.advanceTimersByTimeAsync(500);
  expect(play).toHaveBeenCalledTimes(3);
  engine.resumeVibration();
  engine.stopVibration();
  engine.resumeVibration();
  await vi.advanceTimersByTimeAsync(500);
  // The first resume plays once immediately; after the stop, resuming does nothing.
  expect(play).toHaveBeenCalledTimes(4);
});
