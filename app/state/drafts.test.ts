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

/** Somebody leaves the app so many seconds after its start. */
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

it('what no screen has taken over in two starts is left out of the third', () => {
  expect([startFor(9), startFor(9), startFor(9)]).toEqual([MEAL, MEAL, undefined]);
});

it('starts that are cut short, or end well, leave nothing out', () => {
  for (let start = 0; start < 5; start++) {
    expect(startFor(1)).toEqual(MEAL);
    expect(startFor(9)).toEqual(MEAL);
    drafts.save('meals', MEAL);
  }
});

it.each(['null', '"Soup"', '["Soup"]', '{"meals":'])('unreadable drafts are dropped: %s', text => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  draftStorage.write(text);
  expect(startFor(9)).toBeUndefined();
  drafts.save('meals', MEAL);
  expect(startFor(9)).toEqual(MEAL);
});

it('drafts of data that another tab has deleted aren’t restored', () => {
  drafts.guardRestore('new data');
  expect(drafts.get('meals')).toBeUndefined();
  drafts.save('meals', MEAL);
  expect(startFor(1, 'new data')).toEqual(MEAL);
});
