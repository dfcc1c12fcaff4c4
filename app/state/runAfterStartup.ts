/** By then a start is over, also on a slow phone. */
const START = 3000;

/** For what looks at years of diary, and nobody waits for. */
export const runAfterStartup = (then: () => void) => setTimeout(then, START);
