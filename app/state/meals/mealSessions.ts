import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { mealState, type MealState } from './mealState';

/** Open meals by session ID. Several can be open on top of each other. */
type MealSessions = Readonly<Record<string, MealState>>;

export type MealAction = ReturnType<(typeof mealState.actions)[keyof typeof mealState.actions]>;

const untouched = mealState.getInitialState();

export const mealSessionActions = {
  begin: createAction(
    'mealSessions/begin',
    (mealSessionId: string, initialState: MealState = untouched) => ({
      payload: initialState,
      meta: { mealSessionId },
    }),
  ),
  end: createAction<string>('mealSessions/end'),
  /** Ignored after the session has ended. */
  change: createAction('mealSessions/change', (mealSessionId: string, action: MealAction) => ({
    payload: action,
    meta: { mealSessionId },
  })),
};

const { begin, end, change } = mealSessionActions;
const none: MealSessions = {};

export function mealSessions(visits: MealSessions = none, action: UnknownAction): MealSessions {
  if (begin.match(action)) return { ...visits, [action.meta.mealSessionId]: action.payload };
  if (end.match(action)) {
    return Object.fromEntries(
      Object.entries(visits).filter(([mealSessionId]) => mealSessionId !== action.payload),
    );
  }
  if (!change.match(action)) return visits;
  const { mealSessionId } = action.meta;
  const before = visits[mealSessionId];
  const after = before && mealState.reducer(before, action.payload);
  return after === before || !after ? visits : { ...visits, [mealSessionId]: after };
}

export const mealStateSelectors = {
  getState: (
    state: { mealState: MealSessions },
    mealSessionId: string,
    initialState: MealState = untouched,
  ): MealState => state.mealState[mealSessionId] ?? initialState,
};
