type Values<Value> = Record<string, Value>;

/** Returns an integer from `min` to `max`, both inclusive. */
function getInteger(min: number, max: number): number {
  return min + Math.floor(Math.random() * (max - min + 1));
}

/** Picks up to `count` different items in random order. */
function pickRandom<Item>(items: readonly Item[], count: number): Item[] {
  const remaining = [...items];
  const size = Math.min(Math.max(count, 0), remaining.length);
  return Array.from({ length: size }).flatMap(() =>
    remaining.splice(getInteger(0, remaining.length - 1), 1),
  );
}

const range = (min: number, max: number) =>
  Array.from({ length: Math.max(max - min + 1, 0) }, (_, index) => min + index);

export const RandomUtils = {
  getInteger,
  getUniqueIntegers: (min: number, max: number, count: number) =>
    pickRandom(range(min, max), count),
  /** Picks values with different keys. The values themselves may be equal. */
  getUniqueProperties: <Value>(values: Values<Value>, count: number) =>
    pickRandom(Object.values(values), count),
  /** Ignores the exclusions if there are as many of them as values. */
  getUniqueValueExcludingExisting<Value>(
    values: Values<Value>,
    excluded: readonly Value[],
  ): Value | undefined {
    const all = Object.values(values);
    const allowed =
      excluded.length >= all.length ? all : all.filter(value => !excluded.includes(value));
    return pickRandom(allowed, 1)[0];
  },
  getIntegerExcludingExisting: (min: number, max: number, excluded: readonly number[]) =>
    pickRandom(
      range(min, max).filter(value => !excluded.includes(value)),
      1,
    )[0],
};
