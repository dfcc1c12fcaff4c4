const MAX_BLOCKING_MS = 8;

/** Returns a function to await between the steps of a long task, which keeps the app responsive. */
export function createYieldToMain() {
  let startedAt = performance.now();
  return async () => {
    if (performance.now() - startedAt <= MAX_BLOCKING_MS) return;
    await new Promise(resolve => setTimeout(resolve, 0));
    startedAt = performance.now();
  };
}
