/** How far a row of pages is scrolled from its first page; browsers count from there, either way. */
export const getDistanceFromStart = (x: number) => Math.abs(x);
