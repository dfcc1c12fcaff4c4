/** Rejects if the promise hasn't settled after `ms`. The request itself isn't cancelled. */
export function withTimeout<Result>(ms: number, promise: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new Error('Network request failed: no answer came in time'));
    }, ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
