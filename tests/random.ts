/** Returns a function that returns integers from 0 to below its argument, the same for each seed. */
export function createRandom(seed: number) {
  let last = (seed % 2147483646) + 1;
  return (limit: number) => {
    last = (last * 48271) % 2147483647;
    return last % limit;
  };
}
