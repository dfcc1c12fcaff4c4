import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { serve } from '../../scripts/lib/server.mjs';
import { startPhone } from './phone.mjs';

let server;
beforeAll(async () => (server = await serve({ folder: 'dist' })));
afterAll(() => server.close());

/** Nobody but the back end answers. */
const fetchFromBackEnd = (address, options) =>
  address.startsWith('/') ? fetch(server.address + address, options) : new Promise(() => {});

const start = (platform, disk) => startPhone({ platform, disk, fetch: fetchFromBackEnd });
const caloriesLeft = phone => phone.texts().find(text => text.startsWith('Left: '));

test.each([
  ['android', ['Got It', 'Take photo']],
  ['ios', ['Take a picture, ', 'Got It', 'Take photo']],
])(
  'on %s, a photographed meal outlives a restart, and a pressed reminder opens its screen',
  async (platform, way) => {
    const phone = start(platform);
    for (const name of ['Next', 'Food scan', ...way, 'Log Food', 'Continue']) {
      await vi.waitFor(() => phone.press(name), { timeout: 10_000, interval: 500 });
    }
    await expect.poll(phone.texts).toContain('1 day streak');
    await expect.poll(() => phone.scheduled.size, { timeout: 5000 }).toBeGreaterThan(20);
    phone.stop();

    const restarted = start(platform, phone.disk);
    await expect.poll(restarted.texts, { timeout: 10_000 }).toContain('1 day streak');
    expect(caloriesLeft(restarted)).toBe(caloriesLeft(phone));
    await expect.poll(() => restarted.scheduled.size).toBeGreaterThan(20);
    restarted.pressReminder({ deeplinkUrl: 'trivelon://meal-input-entry/manual' });
    await expect.poll(restarted.texts).toContain('Amount eaten');
    restarted.stop();
    expect([...phone.errors, ...restarted.errors]).toEqual([]);
  },
);
