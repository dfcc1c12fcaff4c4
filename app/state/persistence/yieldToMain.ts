/** In milliseconds. */
const LONGEST_WORK = 8;

/** Returns a function to await between the steps of a long task, which keeps the app responsive. */
export function createYieldToMain() {
  let begun = performance.now();
  return async () => {
    if (performance.now() - begun <= LONGEST_WORK) return;
    await new Promise(resolve => setTimeout(resolve, 0));
    begun = performance.now();
  };
}
