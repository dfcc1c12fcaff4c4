import { type PageMap } from './types';

/** Counts the pages from `startKey` to the end of the flow with the given answers. */
export function calcTotalSteps<Answers extends object>(
  startKey: string,
  pages: PageMap<Answers>,
  answers: Answers,
): number {
  const visited = new Set<string>();
  let key: string | undefined = startKey;
  while (key !== undefined && !visited.has(key)) {
    visited.add(key);
    key = pages[key]?.getNextPageKey(answers);
  }
  return visited.size;
}
