const INVALID_VALUES = [
  null,
  '',
  'NaN',
  '12 g',
  true,
  false,
  [],
  {},
  -1,
  0,
  1e308,
  0.1 + 0.2,
  ['a', null],
  { value: 1 },
  '<b>soup</b>',
  '\u0000\ud800',
];

/** Returns a generator of reproducible pseudo-random numbers between 0 and 1. */
function createRandom(seed) {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

function listPaths(value, path = []) {
  if (typeof value !== 'object' || value === null) return [path];
  const nestedPaths = Object.entries(value).flatMap(([key, part]) =>
    listPaths(part, [...path, key]),
  );
  return path.length ? [path, ...nestedPaths] : nestedPaths;
}

/**
 * Returns a copy of a response in which one to four fields are missing or invalid, depending on the
 * seed.
 * @param {object} response
 * @param {number} seed
 * @returns {object}
 */
export function corruptResponse(response, seed) {
  const random = createRandom(seed);
  const pick = list => list[Math.floor(random() * list.length)];
  const corrupted = structuredClone(response);
  for (let remaining = 1 + Math.floor(random() * 4); remaining > 0; remaining--) {
    const path = pick(listPaths(corrupted));
    if (!path) break;
    const parent = path.slice(0, -1).reduce((part, key) => part[key], corrupted);
    if (random() < 0.4) delete parent[path.at(-1)];
    else parent[path.at(-1)] = structuredClone(pick(INVALID_VALUES));
  }
  return corrupted;
}
