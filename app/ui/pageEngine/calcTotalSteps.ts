import { type PageMap } from './types';

/** Counts the pages from `startKey` to the end of the flow with the given answers. */
export function calcTotalSteps<Answers extends object>(
  startKey: string,
  pages: PageMap<Answers>,
  answers: Answers,
): number {
  const passed = new Set<string>();
  let key: string | undefined = startKey;
  while (key !== undefined && !passed.has(key)) {
    passed.add(key);
    key = pages[key]?.getNextPageKey(answers);
  }
  return passed.size;
}
