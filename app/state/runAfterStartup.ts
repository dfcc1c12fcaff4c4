/** Startup takes less than this, even on slow phones. */
const STARTUP_MS = 3000;

/** For work that reads years of diary and isn't urgent. */
export const runAfterStartup = (callback: () => void) => setTimeout(callback, STARTUP_MS);
