import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { mealState, type MealState } from './mealState';

/** Open meals by session ID. Several can be open on top of each other. */
type MealSessions = Readonly<Record<string, MealState>>;

export type MealAction = ReturnType<(typeof mealState.actions)[keyof typeof mealState.actions]>;

const initialMealState = mealState.getInitialState();

export const mealSessionActions = {
  begin: createAction(
    'mealSessions/begin',
    (mealSessionId: string, initialState: MealState = initialMealState) => ({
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
const noSessions: MealSessions = {};

export function mealSessions(
  sessions: MealSessions = noSessions,
  action: UnknownAction,
): MealSessions {
  if (begin.match(action)) return { ...sessions, [action.meta.mealSessionId]: action.payload };
  if (end.match(action)) {
    return Object.fromEntries(
      Object.entries(sessions).filter(([mealSessionId]) => mealSessionId !== action.payload),
    );
  }
  if (!change.match(action)) return sessions;
  const { mealSessionId } = action.meta;
  const before = sessions[mealSessionId];
  const after = before && mealState.reducer(before, action.payload);
  return after === before || !after ? sessions : { ...sessions, [mealSessionId]: after };
}

export const mealStateSelectors = {
  getState: (
    state: { mealState: MealSessions },
    mealSessionId: string,
    initialState: MealState = initialMealState,
  ): MealState => state.mealState[mealSessionId] ?? initialState,
};
