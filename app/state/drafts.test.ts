import { beforeEach, expect, it, vi } from 'vitest';
import { draftStorage } from '@/platform/storage/draftStorage';
import { drafts } from './drafts';

const phone = vi.hoisted(() => ({ goToBackground: () => {} }));

vi.mock('@/platform/foreground', () => ({
  onNextBackground(then: () => void) {
    phone.goToBackground = then;
    return () => (phone.goToBackground = () => {});
  },
}));

const MEAL = { name: 'Soup' };

/** Simulates a launch. Leaving the app within 3 seconds interrupts the startup. */
function launchFor(seconds: number, dataId?: string) {
  drafts.guardRestore(dataId);
  vi.advanceTimersByTime(seconds * 1000);
  phone.goToBackground();
  return drafts.get('meals');
}

beforeEach(() => {
  vi.useFakeTimers();
  drafts.clearAll();
  drafts.save('meals', MEAL);
});

it('discards drafts that no screen has restored in two launches', () => {
  expect([launchFor(9), launchFor(9), launchFor(9)]).toEqual([MEAL, MEAL, undefined]);
});

it('keeps drafts when a launch is interrupted or succeeds', () => {
  for (let start = 0; start < 5; start++) {
    expect(launchFor(1)).toEqual(MEAL);
    expect(launchFor(9)).toEqual(MEAL);
    drafts.save('meals', MEAL);
  }
});

it.each(['null', '"Soup"', '["Soup"]', '{"meals":'])('discards unreadable drafts: %s', text => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  draftStorage.write(text);
  expect(launchFor(9)).toBeUndefined();
  drafts.save('meals', MEAL);
  expect(launchFor(9)).toEqual(MEAL);
});

it('keeps drafts that can’t be read at one launch', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const read = vi.spyOn(draftStorage, 'read').mockImplementation(() => {
    throw new Error('No access');
  });
  expect(launchFor(9)).toBeUndefined();
  drafts.save('weighing', { value: 70 });
  read.mockRestore();
  expect(launchFor(9)).toEqual(MEAL);
});

it('doesn’t restore drafts of data that another browser tab has deleted', () => {
  drafts.guardRestore('new data');
  expect(drafts.get('meals')).toBeUndefined();
  drafts.save('meals', MEAL);
  expect(launchFor(1, 'new data')).toEqual(MEAL);
});
