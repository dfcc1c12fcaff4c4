const wait = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

interface Retry {
  /** Delay before each attempt. */
  delaysMs: readonly number[];
  /** Runs one attempt. It fails if the callback throws or returns a falsy value. */
  callback: () => unknown;
}

export const RetryUtils = {
  wait,
  /** Resolves to true after the first successful attempt, or to false after the last one. */
  async retryBoolean({ delaysMs, callback }: Retry): Promise<boolean> {
    for (const delay of delaysMs) {
      if (delay > 0) await wait(delay);
      try {
        if (await callback()) return true;
      } catch {
        // Counts as a failed attempt.
      }
    }
    return false;
  },
};
