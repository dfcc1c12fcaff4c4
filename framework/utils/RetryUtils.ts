const wait = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

interface Retry {
  /** The pause before each attempt. */
  delaysMs: readonly number[];
  /** An attempt; it has failed when it throws or answers nothing true. */
  callback: () => unknown;
}

export const RetryUtils = {
  wait,
  /** True at the first attempt that succeeds, false after the last one. */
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
