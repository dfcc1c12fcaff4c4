import { createObservable } from '@/platform/observable';

/** Within it only one move counts, so that a double tap doesn't pass two pages. */
const LOCK_MS = 400;

/** Where somebody is, how they came there, and what they have answered. */
export interface FlowProgress<Answers extends object> {
  pagesHistory: readonly string[];
  answers: Answers;
}

interface FlowState<Answers extends object> extends FlowProgress<Answers> {
  /** Another number after each move. */
  visit: number;
  /** What tells the page in front from others, and the page that the answers lead to now. */
  frontId: number;
  aheadId: number;
}

/** Changes the answers that go by another one, which has just been given. */
export type Follow<Answers extends object> = (answers: Answers, before: Answers) => Answers;

/** Where somebody is in a flow of pages, and what they have answered. */
export function createFlow<Answers extends object>(
  start: FlowProgress<Answers>,
  follow: Follow<Answers> = answers => answers,
) {
  const { get, set, subscribe } = createObservable<FlowState<Answers>>({
    pagesHistory: start.pagesHistory,
    answers: start.answers,
    visit: 0,
    frontId: 0,
    aheadId: 1,
  });
  let isLocked = false;
  let whenFree: (() => void) | undefined;
  let busyVisit: number | undefined;

  function unlock() {
    const act = whenFree;
    isLocked = false;
    whenFree = undefined;
    act?.();
  }

  function move(pagesHistory: readonly string[]) {
    isLocked = true;
    setTimeout(unlock, LOCK_MS);
    const state = get();
    const steps = pagesHistory.length - state.pagesHistory.length;
    // The last page stays as it is while the flow ends.
    const goneTo = steps > 0 ? state.aheadId : state.aheadId + 1;
    const frontId = steps === 0 ? state.frontId : goneTo;
    set({ ...state, pagesHistory, visit: state.visit + 1, frontId, aheadId: state.aheadId + 2 });
  }

  /** Goes to the page that `getNextKey` names; at the end it calls `onFinish`. */
  function advance(
    getNextKey: (answers: Answers) => string | undefined,
    onFinish: (answers: Answers) => void,
  ) {
    if (isLocked) return;
    const { pagesHistory, answers } = get();
    const key = getNextKey(answers);
    move(key === undefined ? pagesHistory : [...pagesHistory, key]);
    if (key === undefined) onFinish(answers);
  }

  return {
    getState: get,
    subscribe,
    update(given: Partial<Answers>) {
      const state = get();
      const answers = follow({ ...state.answers, ...given }, state.answers);
      set({ ...state, answers, aheadId: state.aheadId + 1 });
    },
    advance,
    /** Does what a page has asked for as soon as moves count again, unless the page was left. */
    fromVisit(visit: number, act: () => void) {
      const actIfThere = () => {
        if (visit === get().visit) act();
      };
      if (isLocked) whenFree = actIfThere;
      else actIfThere();
    },
    /** Starts what a page's button does, unless the press before it is still being served. */
    async serve(press: () => unknown) {
      const { visit } = get();
      if (isLocked || busyVisit === visit) return;
      busyVisit = visit;
      try {
        await press();
      } finally {
        if (busyVisit === visit) busyVisit = undefined;
      }
    },
    /** Answers whether there was a page to go back to, and whether the move counted. */
    goBack(): boolean {
      const { pagesHistory } = get();
      if (isLocked || pagesHistory.length < 2) return false;
      move(pagesHistory.slice(0, -1));
      return true;
    },
  };
}
