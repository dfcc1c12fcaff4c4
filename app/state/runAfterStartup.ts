/** Startup takes less than this, even on slow phones. */
const START = 3000;

/** For work that reads years of diary and isn't urgent. */
export const runAfterStartup = (then: () => void) => setTimeout(then, START);
