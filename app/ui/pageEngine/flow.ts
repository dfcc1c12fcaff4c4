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
  moveCount: number;
  /** What tells the page in front from others, and the page that the answers lead to now. */
  currentPageId: number;
  nextPageId: number;
}

/** Changes the answers that go by another one, which has just been given. */
export type UpdateDependentAnswers<Answers extends object> = (
  answers: Answers,
  before: Answers,
) => Answers;

/** Where somebody is in a flow of pages, and what they have answered. */
export function createFlow<Answers extends object>(
  start: FlowProgress<Answers>,
  updateDependentAnswers: UpdateDependentAnswers<Answers> = answers => answers,
) {
  const { get, set, subscribe } = createObservable<FlowState<Answers>>({
    pagesHistory: start.pagesHistory,
    answers: start.answers,
    moveCount: 0,
    currentPageId: 0,
    nextPageId: 1,
  });
  let isLocked = false;
  let pendingAction: (() => void) | undefined;
  let busyMove: number | undefined;

  function unlock() {
    const act = pendingAction;
    isLocked = false;
    pendingAction = undefined;
    act?.();
  }

  function move(pagesHistory: readonly string[]) {
    isLocked = true;
    setTimeout(unlock, LOCK_MS);
    const state = get();
    const steps = pagesHistory.length - state.pagesHistory.length;
    // The last page stays as it is while the flow ends.
    const goneTo = steps > 0 ? state.nextPageId : state.nextPageId + 1;
    const currentPageId = steps === 0 ? state.currentPageId : goneTo;
    set({
      ...state,
      pagesHistory,
      moveCount: state.moveCount + 1,
      currentPageId,
      nextPageId: state.nextPageId + 2,
    });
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
      const answers = updateDependentAnswers({ ...state.answers, ...given }, state.answers);
      set({ ...state, answers, nextPageId: state.nextPageId + 1 });
    },
    advance,
    /** Does what a page has asked for as soon as moves count again, unless the page was left. */
    runIfStillOnPage(moveCount: number, act: () => void) {
      const actIfThere = () => {
        if (moveCount === get().moveCount) act();
      };
      if (isLocked) pendingAction = actIfThere;
      else actIfThere();
    },
    /** Starts what a page's button does, unless the press before it is still being served. */
    async runExclusive(press: () => unknown) {
      const { moveCount } = get();
      if (isLocked || busyMove === moveCount) return;
      busyMove = moveCount;
      try {
        await press();
      } finally {
        if (busyMove === moveCount) busyMove = undefined;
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
