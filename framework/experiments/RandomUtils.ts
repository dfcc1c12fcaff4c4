type Values<Value> = Record<string, Value>;

/** Returns an integer from `min` to `max`, both inclusive. */
function getInteger(min: number, max: number): number {
  return min + Math.floor(Math.random() * (max - min + 1));
}

/** Picks up to `count` different items in random order. */
function take<Item>(items: readonly Item[], count: number): Item[] {
  const left = [...items];
  const wanted = Math.min(Math.max(count, 0), left.length);
  return Array.from({ length: wanted }).flatMap(() =>
    left.splice(getInteger(0, left.length - 1), 1),
  );
}

const range = (min: number, max: number) =>
  Array.from({ length: Math.max(max - min + 1, 0) }, (_, index) => min + index);

export const RandomUtils = {
  getInteger,
  getUniqueIntegers: (min: number, max: number, count: number) => take(range(min, max), count),
  /** Picks values with different keys. The values themselves may be equal. */
  getUniqueProperties: <Value>(values: Values<Value>, count: number) =>
    take(Object.values(values), count),
  /** Ignores the exclusions if there are as many of them as values. */
  getUniqueValueExcludingExisting<Value>(
    values: Values<Value>,
    excluded: readonly Value[],
  ): Value | undefined {
    const all = Object.values(values);
    const allowed =
      excluded.length >= all.length ? all : all.filter(value => !excluded.includes(value));
    return take(allowed, 1)[0];
  },
  getIntegerExcludingExisting: (min: number, max: number, excluded: readonly number[]) =>
    take(
      range(min, max).filter(value => !excluded.includes(value)),
      1,
    )[0],
};
