import { reportError } from '@/platform/errors';

export interface PresentationTask<Result = void> {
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

interface Waiting {
  start: () => Promise<void>;
  drop: () => void;
}

const waiting: Waiting[] = [];
let isRunning = false;

async function runNext() {
  if (isRunning) return;
  const next = waiting.shift();
  if (!next) return;
  isRunning = true;
  await next.start();
  isRunning = false;
  void runNext();
}

function add<Result>(task: PresentationTask<Result>) {
  let entry: Waiting | undefined;
  const promise = new Promise<Result | undefined>((resolve, reject) => {
    entry = {
      // Settles its caller either way and never throws, so that the queue goes on.
      start: () =>
        Promise.resolve()
          .then(() => task.run(new AbortController().signal))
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
  void runNext();
  return { cancel, promise };
}

/** Puts sheets, system prompts and link navigations on screen one at a time, in order. */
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
