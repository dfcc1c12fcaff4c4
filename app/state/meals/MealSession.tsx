import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { type MealAction, mealStateSelectors, mealSessionActions } from './mealSessions';

/** The visit to a meal that a screen belongs to. Sheets over it are given its name. */
export const MealSessionContext = createContext('');

interface MealVisitProps {
  /** The key of the screen's route, which no other opening has. */
  visit: string;
  children: ReactNode;
}

/** Gives a screen a meal state of its own, which is there until the screen is closed. */
export function MealSessionProvider({ visit, children }: MealVisitProps) {
  const dispatch = useAppDispatch();

  // Before the effects within, which fill it.
  useLayoutEffect(() => {
    dispatch(mealSessionActions.begin(visit));
    return () => void dispatch(mealSessionActions.end(visit));
  }, [dispatch, visit]);

  return <MealSessionContext value={visit}>{children}</MealSessionContext>;
}

const handlesOf = (visit: string) => ({
  visit,
  getMealState: () => mealStateSelectors.getState(store.getState(), visit),
  changeMeal: (action: MealAction) => void store.dispatch(mealSessionActions.change(visit, action)),
});

/** Reads and changes the meal of this visit, also after other meals were opened over it. */
export const useMealSession = () => handlesOf(use(MealSessionContext));

/** The meal state of this visit. */
export function useMealState() {
  const visit = use(MealSessionContext);
  return useAppSelector(state => mealStateSelectors.getState(state, visit));
}
