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
  let state: FlowState<Answers> = {
    pagesHistory: start.pagesHistory,
    answers: start.answers,
    visit: 0,
    frontId: 0,
    aheadId: 1,
  };
  let isLocked = false;
  let whenFree: (() => void) | undefined;
  let busyVisit: number | undefined;
  const listeners = new Set<() => void>();

  function set(change: Partial<FlowState<Answers>>) {
    state = { ...state, ...change };
    listeners.forEach(listener => listener());
  }

  function unlock() {
    const act = whenFree;
    isLocked = false;
    whenFree = undefined;
    act?.();
  }

  function move(pagesHistory: readonly string[]) {
    isLocked = true;
    setTimeout(unlock, LOCK_MS);
    const steps = pagesHistory.length - state.pagesHistory.length;
    // The last page stays as it is while the flow ends.
    const goneTo = steps > 0 ? state.aheadId : state.aheadId + 1;
    const frontId = steps === 0 ? state.frontId : goneTo;
    set({ pagesHistory, visit: state.visit + 1, frontId, aheadId: state.aheadId + 2 });
  }

  /** Goes to the page that `getNextKey` names; at the end it calls `onFinish`. */
  function advance(
    getNextKey: (answers: Answers) => string | undefined,
    onFinish: (answers: Answers) => void,
  ) {
    if (isLocked) return;
    const key = getNextKey(state.answers);
    move(key === undefined ? state.pagesHistory : [...state.pagesHistory, key]);
    if (key === undefined) onFinish(state.answers);
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    update: (answers: Partial<Answers>) =>
      set({
        answers: follow({ ...state.answers, ...answers }, state.answers),
        aheadId: state.aheadId + 1,
      }),
    advance,
    /** Does what a page has asked for as soon as moves count again, unless the page was left. */
    fromVisit(visit: number, act: () => void) {
      const actIfThere = () => {
        if (visit === state.visit) act();
      };
      if (isLocked) whenFree = actIfThere;
      else actIfThere();
    },
    /** Starts what a page's button does, unless the press before it is still being served. */
    async serve(press: () => unknown) {
      const { visit } = state;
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
      if (isLocked || state.pagesHistory.length < 2) return false;
      move(state.pagesHistory.slice(0, -1));
      return true;
    },
  };
}
