import { beforeEach, expect, it, vi } from 'vitest';
import { draftStorage } from '@/platform/storage/draftStorage';
import { drafts } from './drafts';

const phone = vi.hoisted(() => ({ leave: () => {} }));

vi.mock('@/platform/foreground', () => ({
  onNextBackground(then: () => void) {
    phone.leave = then;
    return () => (phone.leave = () => {});
  },
}));

const MEAL = { name: 'Soup' };

/** Simulates a launch after which the user leaves the app. */
function startFor(seconds: number, dataId?: string) {
  drafts.guardRestore(dataId);
  vi.advanceTimersByTime(seconds * 1000);
  phone.leave();
  return drafts.get('meals');
}

beforeEach(() => {
  vi.useFakeTimers();
  drafts.clearAll();
  drafts.save('meals', MEAL);
});

it('discards drafts that no screen has restored in two launches', () => {
  expect([startFor(9), startFor(9), startFor(9)]).toEqual([MEAL, MEAL, undefined]);
});

it('keeps drafts when a launch is interrupted or succeeds', () => {
  for (let start = 0; start < 5; start++) {
    expect(startFor(1)).toEqual(MEAL);
    expect(startFor(9)).toEqual(MEAL);
    drafts.save('meals', MEAL);
  }
});

it.each(['null', '"Soup"', '["Soup"]', '{"meals":'])('discards unreadable drafts: %s', text => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  draftStorage.write(text);
  expect(startFor(9)).toBeUndefined();
  drafts.save('meals', MEAL);
  expect(startFor(9)).toEqual(MEAL);
});

it('doesn’t restore drafts of data that another tab has deleted', () => {
  drafts.guardRestore('new data');
  expect(drafts.get('meals')).toBeUndefined();
  drafts.save('meals', MEAL);
  expect(startFor(1, 'new data')).toEqual(MEAL);
});
