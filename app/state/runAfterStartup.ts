/** Startup takes less than this, even on slow phones. */
const STARTUP_MS = 3000;

/** For work that isn't urgent and would slow down the startup. */
export const runAfterStartup = (callback: () => void) => setTimeout(callback, STARTUP_MS);
