import { createObservable } from '@/platform/observable';

/** Ignores further page changes for this time, so that a double press doesn't skip a page. */
const LOCK_MS = 400;

/** Persisted progress of a flow. */
export interface FlowProgress<Answers extends object> {
  pagesHistory: readonly string[];
  answers: Answers;
}

interface FlowState<Answers extends object> extends FlowProgress<Answers> {
  pageChangeCount: number;
  /** React keys of the current page and of the next one, which changes with every answer. */
  currentPageId: number;
  nextPageId: number;
}

/** Updates answers that depend on the one just given. */
export type UpdateDependentAnswers<Answers extends object> = (
  answers: Answers,
  before: Answers,
) => Answers;

/** Store of a flow: its history of pages and the answers. */
export function createFlow<Answers extends object>(
  start: FlowProgress<Answers>,
  updateDependentAnswers: UpdateDependentAnswers<Answers> = answers => answers,
) {
  const { get, set, subscribe } = createObservable<FlowState<Answers>>({
    pagesHistory: start.pagesHistory,
    answers: start.answers,
    pageChangeCount: 0,
    currentPageId: 0,
    nextPageId: 1,
  });
  let isLocked = false;
  let pendingAction: (() => void) | undefined;
  /** `pageChangeCount` of the page whose button handler is still running. */
  let pendingPressPageChange: number | undefined;

  function unlock() {
    const action = pendingAction;
    isLocked = false;
    pendingAction = undefined;
    action?.();
  }

  function move(pagesHistory: readonly string[]) {
    isLocked = true;
    setTimeout(unlock, LOCK_MS);
    const state = get();
    const steps = pagesHistory.length - state.pagesHistory.length;
    // The next page may be rendered in advance, so going back needs another key.
    const openedPageId = steps > 0 ? state.nextPageId : state.nextPageId + 1;
    // Keeps the last page mounted while the flow closes.
    const currentPageId = steps === 0 ? state.currentPageId : openedPageId;
    set({
      ...state,
      pagesHistory,
      pageChangeCount: state.pageChangeCount + 1,
      currentPageId,
      nextPageId: state.nextPageId + 2,
    });
  }

  /** Opens the next page, or calls `onFinish` after the last one. */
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
    update(changes: Partial<Answers>) {
      const state = get();
      const answers = updateDependentAnswers({ ...state.answers, ...changes }, state.answers);
      set({ ...state, answers, nextPageId: state.nextPageId + 1 });
    },
    advance,
    /** Runs an action once the page transition has ended, unless the user has left the page. */
    runIfStillOnPage(pageChangeCount: number, action: () => void) {
      const runIfCurrent = () => {
        if (pageChangeCount === get().pageChangeCount) action();
      };
      if (isLocked) pendingAction = runIfCurrent;
      else runIfCurrent();
    },
    /** Runs a button's handler, unless the previous press is still pending. */
    async runExclusive(handler: () => unknown) {
      const { pageChangeCount } = get();
      if (isLocked || pendingPressPageChange === pageChangeCount) return;
      pendingPressPageChange = pageChangeCount;
      try {
        await handler();
      } finally {
        if (pendingPressPageChange === pageChangeCount) pendingPressPageChange = undefined;
      }
    },
    /** Returns false on the first page and during a page change. */
    goBack(): boolean {
      const { pagesHistory } = get();
      if (isLocked || pagesHistory.length < 2) return false;
      move(pagesHistory.slice(0, -1));
      return true;
    },
  };
}
