import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { type MealAction, mealStateSelectors, mealSessionActions } from './mealSessions';

/** The visit to a meal that a screen belongs to. Sheets over it are given its name. */
export const MealSessionContext = createContext('');

interface MealSessionProviderProps {
  /** The key of the screen's route, which no other opening has. */
  mealSessionId: string;
  children: ReactNode;
}

/** Gives a screen a meal state of its own, which is there until the screen is closed. */
export function MealSessionProvider({ mealSessionId, children }: MealSessionProviderProps) {
  const dispatch = useAppDispatch();

  // Before the effects within, which fill it.
  useLayoutEffect(() => {
    dispatch(mealSessionActions.begin(mealSessionId));
    return () => void dispatch(mealSessionActions.end(mealSessionId));
  }, [dispatch, mealSessionId]);

  return <MealSessionContext value={mealSessionId}>{children}</MealSessionContext>;
}

const handlesOf = (mealSessionId: string) => ({
  mealSessionId,
  getMealState: () => mealStateSelectors.getState(store.getState(), mealSessionId),
  changeMeal: (action: MealAction) =>
    void store.dispatch(mealSessionActions.change(mealSessionId, action)),
});

/** Reads and changes the meal of this visit, also after other meals were opened over it. */
export const useMealSession = () => handlesOf(use(MealSessionContext));

/** The meal state of this visit. */
export function useMealState() {
  const mealSessionId = use(MealSessionContext);
  return useAppSelector(state => mealStateSelectors.getState(state, mealSessionId));
}
