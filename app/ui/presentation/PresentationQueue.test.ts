import { expect, it } from 'vitest';
import { PresentationQueue } from './PresentationQueue';

const flushPromises = () => new Promise(resolve => setTimeout(resolve));

function sheet(log: string[], id: string) {
  let close = () => {};
  const run = () => {
    log.push(`open ${id}`);
    return new Promise<void>(resolve => {
      close = () => {
        log.push(`close ${id}`);
        resolve();
      };
    });
  };
  return { task: { id, type: 'modal' as const, run }, close: () => close() };
}

it('runs one task at a time, skips cancelled ones and continues after a failure', async () => {
  const log: string[] = [];
  const first = sheet(log, 'first');
  const last = sheet(log, 'last');
  const firstHandle = PresentationQueue.enqueue(first.task);
  const failure = PresentationQueue.run({
    id: 'broken',
    type: 'native',
    run: () => Promise.reject(new Error('no prompt')),
  });
  const dropped = PresentationQueue.enqueue(sheet(log, 'dropped').task);
  PresentationQueue.enqueue(last.task);
  const answer = PresentationQueue.run({
    id: 'answer',
    type: 'native',
    run: async () => 'granted',
  });
  dropped.cancel();
  await flushPromises();
  // Has no effect, since the task is already running.
  firstHandle.cancel();
  expect(log).toEqual(['open first']);

  first.close();
  await expect(failure).rejects.toThrow('no prompt');
  await flushPromises();
  last.close();
  await expect(answer).resolves.toBe('granted');
  expect(log).toEqual(['open first', 'close first', 'open last', 'close last']);
});

it('aborts an open sheet for a deep link and runs other tasks afterwards', async () => {
  const log: string[] = [];
  const first = sheet(log, 'first');
  const second = sheet(log, 'second');
  PresentationQueue.enqueue({
    ...first.task,
    run(signal) {
      signal.addEventListener('abort', first.close);
      return first.task.run();
    },
  });
  PresentationQueue.enqueue(second.task);
  await flushPromises();
  PresentationQueue.enqueue({
    id: 'deeplink:somewhere',
    type: 'deeplink',
    run: async () => void log.push('follow the link'),
  });
  await flushPromises();
  expect(log).toEqual(['open first', 'close first', 'follow the link', 'open second']);
  second.close();
});
