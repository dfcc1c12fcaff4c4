import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFlow } from './flow';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

type Answers = { goal?: string; pace?: number };

const NEXT: Record<string, string> = { goal: 'pace', pace: 'plan' };

function start() {
  const flow = createFlow<Answers>({ pagesHistory: ['goal'], answers: {} });
  const finish = vi.fn();
  const getPage = () => flow.getState().pagesHistory.at(-1) ?? '';
  const next = () => flow.advance(() => NEXT[getPage()], finish);
  const { pageChangeCount } = flow.getState();
  return {
    flow,
    finish,
    getPage,
    next,
    nextIfStillOnPage: (from = pageChangeCount) => flow.runIfStillOnPage(from, next),
  };
}

test('ignores a second press during a page change', () => {
  const { flow, getPage, next } = start();
  next();
  next();
  expect(getPage()).toBe('pace');
  expect(flow.goBack()).toBe(false);
  vi.advanceTimersByTime(400);
  expect(flow.goBack()).toBe(true);
  expect(getPage()).toBe('goal');
});

test('calls onFinish once with all answers', () => {
  const { flow, finish, getPage, next } = start();
  flow.update({ goal: 'lose', pace: 1 });
  flow.update({ pace: 0.5 });
  for (const page of ['pace', 'plan', 'plan']) {
    next();
    expect(getPage()).toBe(page);
    vi.advanceTimersByTime(400);
  }
  expect(finish.mock.calls).toEqual([[{ goal: 'lose', pace: 0.5 }]]);
});

test('gives a page a new ID on each visit, but keeps it when the flow ends', () => {
  const { flow, next } = start();
  const ids = [flow.getState().currentPageId];
  for (const move of [next, flow.goBack, next, next, next]) {
    move();
    vi.advanceTimersByTime(400);
    ids.push(flow.getState().currentPageId);
  }
  expect(ids.at(-1)).toBe(ids.at(-2));
  expect(new Set(ids).size).toBe(ids.length - 1);
});

test('delays a page change that is requested during another one', () => {
  const { flow, getPage, next, nextIfStillOnPage } = start();
  next();
  nextIfStillOnPage(flow.getState().pageChangeCount);
  expect(getPage()).toBe('pace');
  vi.advanceTimersByTime(400);
  expect(getPage()).toBe('plan');
});

test('ignores requests of a page that is no longer open', () => {
  const { flow, getPage, next, nextIfStillOnPage } = start();
  next();
  vi.advanceTimersByTime(400);
  nextIfStillOnPage();
  expect(getPage()).toBe('pace');

  const { pageChangeCount } = flow.getState();
  flow.goBack();
  nextIfStillOnPage(pageChangeCount);
  vi.advanceTimersByTime(400);
  expect(getPage()).toBe('goal');
});

test('runs a button handler once at a time and ignores its result on another page', async () => {
  const { flow, getPage, next, nextIfStillOnPage } = start();
  let finishHandler = () => {};
  const handlePress = vi.fn(async () => {
    await new Promise<void>(resolve => (finishHandler = resolve));
    nextIfStillOnPage();
  });
  const first = flow.runExclusive(handlePress);
  void flow.runExclusive(handlePress);
  expect(handlePress).toHaveBeenCalledTimes(1);

  next();
  finishHandler();
  await first;
  vi.advanceTimersByTime(400);
  expect(getPage()).toBe('pace');
  void flow.runExclusive(handlePress);
  expect(handlePress).toHaveBeenCalledTimes(2);
});
