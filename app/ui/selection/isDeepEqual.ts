/**
 * Compares two values by content, descending through nested arrays and objects key by key.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Deep equality of plain values. */
export function isDeepEqual(one: unknown, other: unknown): boolean {
  // Ends the descent early for identical references and treats `NaN` as equal to itself.
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other) || Array.isArray(one) !== Array.isArray(other))
    return false;
  // Equal key counts and no key missing from `other` mean the same keys, in whatever order.
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every(key => key in other && isDeepEqual(one[key], other[key]))
  );
}
