/**
 * Remembers what opened the app, and lets a cold start wait until the launch checks have reported.
 * A check ends through `completeCase`, which offers a context and removes the case from the
 * pending set; once the set is empty or the time is up, the shared wait resolves. Consuming the
 * context puts the organic one back. All of this state lives in the module, and the pending set is
 * never refilled, so the wait happens once per process.
 */
export enum SessionLaunchSource {
  organic = 'organic',
  deeplink = 'deeplink',
  localReminder = 'localReminder',
  push = 'push',
}

/** The checks that a cold start waits for before it reports the launch source. */
export enum SessionLaunchPromiseCase {
  Local = 'local',
  Push = 'push',
  Deeplink = 'deeplink',
}

export interface LaunchContext {
  source: SessionLaunchSource;
  payload?: Record<string, unknown>;
  /** In milliseconds. */
  timestamp: number;
}

export interface LaunchContextInput extends Omit<LaunchContext, 'timestamp'> {
  timestamp?: number;
  /** Replaces the current context regardless of its priority. */
  force?: boolean;
}

const INITIAL_CASES_TIMEOUT_MS = 1000;

const PRIORITY: Record<SessionLaunchSource, number> = {
  [SessionLaunchSource.organic]: 0,
  [SessionLaunchSource.deeplink]: 1,
  [SessionLaunchSource.localReminder]: 2,
  [SessionLaunchSource.push]: 3,
};

const ORGANIC_CONTEXT: LaunchContext = { source: SessionLaunchSource.organic, timestamp: 0 };

let current = ORGANIC_CONTEXT;
const pendingCases = new Set(Object.values(SessionLaunchPromiseCase));
let pendingWait: { done: Promise<void>; finish: () => void } | undefined;

function setContext(context?: LaunchContextInput): void {
  if (!context) return;
  const { force, source, payload, timestamp = Date.now() } = context;
  // At equal priority the newer context wins. While a push (3) is current, a deeplink (1) is
  // ignored unless it is forced.
  if (force || PRIORITY[source] >= PRIORITY[current.source]) {
    current = { source, timestamp, ...(payload && { payload }) };
  }
}

function completeCase(launchCase: SessionLaunchPromiseCase, context?: LaunchContextInput): void {
  // The context is stored before the wait can finish, so that whoever is waiting finds it. A check
  // that reports after the timeout still sets it.
  setContext(context);
  pendingCases.delete(launchCase);
  if (pendingCases.size === 0) pendingWait?.finish();
}

/** Resolves when every check is complete or the time is up. After that, always immediately. */
function waitForInitialCases(timeoutMs = INITIAL_CASES_TIMEOUT_MS): Promise<void> {
  if (pendingCases.size === 0) return Promise.resolve();
  // Later callers share the first wait, so their own `timeoutMs` has no effect.
  if (!pendingWait) {
    let finish = () => {};
    const done = new Promise<void>(resolve => {
      const timer = setTimeout(() => finish(), timeoutMs);
      finish = () => {
        clearTimeout(timer);
        // After a timeout some cases are still pending; emptying the set makes later waits resolve
        // at once.
        pendingCases.clear();
        resolve();
      };
    });
    pendingWait = { done, finish };
  }
  return pendingWait.done;
}

function resetContext(): void {
  current = ORGANIC_CONTEXT;
}

/** Stores what brought the app to the foreground. */
export const SessionLaunchContext = {
  setContext,
  completeCase,
  waitForInitialCases,
  resetContext,
  peekContext: () => current,
  consumeContext(): LaunchContext {
    const context = current;
    resetContext();
    return context;
  },
};
