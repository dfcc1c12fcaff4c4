import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { type MealState } from './mealState';
import { type MealAction, mealStateSelectors, mealSessionActions } from './mealSessions';

/** The visit to a meal that a screen belongs to. Sheets over it are given its name. */
export const MealSessionContext = createContext('');

/** The first render needs the meal before the store has it. */
const InitialStateContext = createContext<MealState | undefined>(undefined);

interface MealSessionProviderProps {
  /** The key of the screen's route, which no other opening has. */
  mealSessionId: string;
  /** The initial meal state, the same object in each render. */
  initialState?: MealState;
  children: ReactNode;
}

/** Gives a screen a meal state of its own, which is there until the screen is closed. */
export function MealSessionProvider({
  mealSessionId,
  initialState,
  children,
}: MealSessionProviderProps) {
  const dispatch = useAppDispatch();

  // Before the effects within, which fill it.
  useLayoutEffect(() => {
    dispatch(mealSessionActions.begin(mealSessionId, initialState));
    return () => void dispatch(mealSessionActions.end(mealSessionId));
  }, [dispatch, mealSessionId, initialState]);

  return (
    <MealSessionContext value={mealSessionId}>
      <InitialStateContext value={initialState}>{children}</InitialStateContext>
    </MealSessionContext>
  );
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
  const initialState = use(InitialStateContext);
  return useAppSelector(state => mealStateSelectors.getState(state, mealSessionId, initialState));
}
