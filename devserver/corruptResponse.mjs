const WRONG_VALUES = [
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
function randomFrom(seed) {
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
  const inside = Object.entries(value).flatMap(([key, part]) => listPaths(part, [...path, key]));
  return path.length ? [path, ...inside] : inside;
}

/**
 * Returns a copy of a response in which one to four fields are missing or invalid, depending on the
 * seed.
 * @param {object} answer
 * @param {number} seed
 * @returns {object}
 */
export function corruptResponse(answer, seed) {
  const random = randomFrom(seed);
  const pick = list => list[Math.floor(random() * list.length)];
  const corrupted = structuredClone(answer);
  for (let left = 1 + Math.floor(random() * 4); left > 0; left--) {
    const path = pick(listPaths(corrupted));
    if (!path) break;
    const holder = path.slice(0, -1).reduce((part, key) => part[key], corrupted);
    if (random() < 0.4) delete holder[path.at(-1)];
    else holder[path.at(-1)] = structuredClone(pick(WRONG_VALUES));
  }
  return corrupted;
}
