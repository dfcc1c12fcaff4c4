/** So long it may hold up the app, in milliseconds. */
const LONGEST_WORK = 8;

/** Makes a function that long work calls between its steps, so that the app goes on meanwhile. */
export function createYieldToMain() {
  let begun = performance.now();
  return async () => {
    if (performance.now() - begun <= LONGEST_WORK) return;
    await new Promise(resolve => setTimeout(resolve, 0));
    begun = performance.now();
  };
}
