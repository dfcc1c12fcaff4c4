import { reportError } from '@/platform/errors/errors';

interface PresentationTask<Result = void> {
  id: string;
  type: 'modal' | 'native' | 'deeplink';
  /** Lasts until its sheet, prompt or navigation is over. */
  run: (signal: AbortSignal) => Promise<Result>;
}

export interface PresentationHandle {
  /** Drops the task if it hasn't started; a running one goes on until it finishes. */
  cancel: () => void;
  promise: Promise<void>;
}

interface Entry {
  type: PresentationTask['type'];
  controller: AbortController;
  start: () => Promise<void>;
  drop: () => void;
}

const waiting: Entry[] = [];
let running: Entry | undefined;

async function runNext() {
  if (running) return;
  const linkAt = waiting.findIndex(({ type }) => type === 'deeplink');
  [running] = waiting.splice(Math.max(linkAt, 0), 1);
  if (!running) return;
  await running.start();
  running = undefined;
  void runNext();
}

function add<Result>(task: PresentationTask<Result>) {
  let entry: Entry | undefined;
  const promise = new Promise<Result | undefined>((resolve, reject) => {
    const controller = new AbortController();
    entry = {
      type: task.type,
      controller,
      // Settles its caller either way and never throws, so that the queue goes on.
      start: () =>
        Promise.resolve()
          .then(() => task.run(controller.signal))
          .then(resolve, reject),
      drop: () => resolve(undefined),
    };
    waiting.push(entry);
  });
  const cancel = () => {
    const at = entry ? waiting.indexOf(entry) : -1;
    if (at < 0) return;
    waiting.splice(at, 1);
    entry?.drop();
  };
  // Whoever follows a link wants to be there at once: an open sheet makes way.
  if (task.type === 'deeplink' && running?.type === 'modal') running.controller.abort();
  void runNext();
  return { cancel, promise };
}

/** Puts sheets, system prompts and link navigations on screen one at a time, links first. */
export const PresentationQueue = {
  enqueue(task: PresentationTask): PresentationHandle {
    const { cancel, promise } = add(task);
    return { cancel, promise: promise.then(() => undefined) };
  },

  /** Completes with what the task's `run` gave; a failure in it reaches the caller. */
  async run<Result>(task: PresentationTask<Result>): Promise<Result | undefined> {
    return add(task).promise;
  },

  /** For tasks that nobody waits for. */
  enqueueAndReport(task: PresentationTask): void {
    add(task).promise.catch(error => reportError(error));
  },
};
