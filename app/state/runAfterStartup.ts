/** Startup takes less than this, even on slow phones. */
const STARTUP_MS = 3000;

/** For work that isn't urgent and reads years of records. */
export const runAfterStartup = (callback: () => void) => setTimeout(callback, STARTUP_MS);
