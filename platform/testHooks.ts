import { settings } from './settings';

interface TestHooks {
  /** All that analytics was told in this run, in order. */
  events: { name: string; properties?: Record<string, unknown> }[];
  userProperties: Record<string, unknown>;
  /** Opens a route, and a link as if it came from outside; set when the screens are there. */
  navigate?: (name: string, params?: object) => void;
  openLink?: (url: string) => void;
  getRoute?: () => string | undefined;
  /** Changes the store, as the screens do. */
  dispatch?: (action: { type: string; payload?: unknown }) => void;
  /** Fills the diary with so many days of sample meals. */
  seed?: (days: number) => void;
  /** Shows in a browser what otherwise only iPhones do. */
  playsIPhone?: boolean;
  /** Remote values that a test sets before the app starts. */
  remoteConfig?: Record<string, string>;
}

declare global {
  var __dovu: Partial<TestHooks> | undefined;
}

/** Reached as `window.__dovu` by whoever tests the app in a browser; only in testing builds. */
export const testHooks: TestHooks | undefined = settings.IS_TESTING_OR_DEV_VERSION
  ? Object.assign((globalThis.__dovu ??= {}), { events: [], userProperties: {} })
  : undefined;
