type Values<Value> = Record<string, Value>;

/** A whole number from `min` to `max`, both included. */
function getInteger(min: number, max: number): number {
  return min + Math.floor(Math.random() * (max - min + 1));
}

/** Takes `count` different items in random order; all of them when there are fewer. */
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
  /** Values of a table, different by their place in it. */
  getUniqueProperties: <Value>(values: Values<Value>, count: number) =>
    take(Object.values(values), count),
  /** Looks away from the exclusions when they are as many as the values. */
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
