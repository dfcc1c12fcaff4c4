import { settings } from './settings';

interface TestHooks {
  /** All analytics events of this session, in order. */
  events: { name: string; properties?: Record<string, unknown> }[];
  userProperties: Record<string, unknown>;
  /** Opens a route, or a deep link as if it came from outside. Set once the screens are mounted. */
  navigate?: (name: string, params?: object) => void;
  openLink?: (url: string) => void;
  getRoute?: () => string | undefined;
  dispatch?: (action: { type: string; payload?: unknown }) => void;
  /** Adds sample meals for this number of days to the diary. */
  seed?: (days: number) => void;
  /** Shows the iOS variant in a browser. */
  playsIPhone?: boolean;
  /** Remote config values that a test sets before the app starts. */
  remoteConfig?: Record<string, string>;
}

declare global {
  var __dovu: Partial<TestHooks> | undefined;
}

/** Available as `window.__dovu` for tests in a browser, only in testing builds. */
export const testHooks: TestHooks | undefined = settings.IS_TESTING_OR_DEV_VERSION
  ? Object.assign((globalThis.__dovu ??= {}), { events: [], userProperties: {} })
  : undefined;
