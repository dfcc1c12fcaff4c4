/** Rejects if the promise hasn't settled after `ms`. The request itself is not cancelled. */
export function withTimeout<Answer>(ms: number, answer: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new Error('Network request failed: no answer came in time'));
    }, ms);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
