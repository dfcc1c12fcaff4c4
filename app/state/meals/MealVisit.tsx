import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { type MealAction, mealStateSelectors, mealVisitActions } from './mealVisits';

/** The visit to a meal that a screen belongs to. Sheets over it are given its name. */
export const MealVisitContext = createContext('');

interface MealVisitProps {
  /** The key of the screen's route, which no other opening has. */
  visit: string;
  children: ReactNode;
}

/** Gives a screen a meal state of its own, which is there until the screen is closed. */
export function MealVisit({ visit, children }: MealVisitProps) {
  const dispatch = useAppDispatch();

  // Before the effects within, which fill it.
  useLayoutEffect(() => {
    dispatch(mealVisitActions.begin(visit));
    return () => void dispatch(mealVisitActions.end(visit));
  }, [dispatch, visit]);

  return <MealVisitContext value={visit}>{children}</MealVisitContext>;
}

const handlesOf = (visit: string) => ({
  visit,
  getMealState: () => mealStateSelectors.getState(store.getState(), visit),
  changeMeal: (action: MealAction) => void store.dispatch(mealVisitActions.change(visit, action)),
});

/** Reads and changes the meal of this visit, also after other meals were opened over it. */
export const useMealVisit = () => handlesOf(use(MealVisitContext));

/** The meal state of this visit. */
export function useMealState() {
  const visit = use(MealVisitContext);
  return useAppSelector(state => mealStateSelectors.getState(state, visit));
}
