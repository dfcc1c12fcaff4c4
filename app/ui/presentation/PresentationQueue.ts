import { reportError } from '@/platform/errors/errors';

interface PresentationTask<Result = void> {
  /** Only a description: tasks with the same ID don't replace each other. */
  id: string;
  type: 'modal' | 'native' | 'deeplink';
  /** Resolves when the sheet, prompt or navigation has finished. */
  run: (signal: AbortSignal) => Promise<Result>;
}

export interface PresentationHandle {
  /** Removes the task if it hasn't started. A running one continues. */
  cancel: () => void;
  promise: Promise<void>;
}

interface Entry {
  type: PresentationTask['type'];
  controller: AbortController;
  start: () => Promise<void>;
  drop: () => void;
}

const queue: Entry[] = [];
let running: Entry | undefined;

async function runNext() {
  if (running) return;
  const deepLinkIndex = queue.findIndex(({ type }) => type === 'deeplink');
  [running] = queue.splice(Math.max(deepLinkIndex, 0), 1);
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
      // Never rejects, so that the queue continues.
      start: () =>
        Promise.resolve()
          .then(() => task.run(controller.signal))
          .then(resolve, reject),
      drop: () => resolve(undefined),
    };
    queue.push(entry);
  });
  const cancel = () => {
    const index = entry ? queue.indexOf(entry) : -1;
    if (index < 0) return;
    queue.splice(index, 1);
    entry?.drop();
  };
  // Deep links should open immediately, so an open sheet closes.
  if (task.type === 'deeplink' && running?.type === 'modal') running.controller.abort();
  void runNext();
  return { cancel, promise };
}

/** Shows sheets, system prompts and deep links one at a time. Deep links have priority. */
export const PresentationQueue = {
  enqueue(task: PresentationTask): PresentationHandle {
    const { cancel, promise } = add(task);
    return { cancel, promise: promise.then(() => undefined) };
  },

  /** Resolves to the task's result, or to `undefined` if it was cancelled. */
  async run<Result>(task: PresentationTask<Result>): Promise<Result | undefined> {
    return add(task).promise;
  },

  /** For tasks whose result isn't needed. Reports errors. */
  enqueueAndReport(task: PresentationTask): void {
    add(task).promise.catch(error => reportError(error));
  },
};
