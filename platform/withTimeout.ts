/**
 * Waits no longer than so many milliseconds for an answer. Whatever it does when it comes after all is
 * its own affair.
 */
export function withTimeout<Answer>(ms: number, answer: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new Error('Network request failed: no answer came in time'));
    }, ms);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
