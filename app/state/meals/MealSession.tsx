import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { type MealState } from './mealState';
import { type MealAction, mealStateSelectors, mealSessionActions } from './mealSessions';

/** ID of the screen's meal session. Sheets on top of it receive it as a route param. */
export const MealSessionContext = createContext('');

/** The first render needs the meal before the store has it. */
const InitialStateContext = createContext<MealState | undefined>(undefined);

interface MealSessionProviderProps {
  /** The key of the screen's route, which is unique for each opening. */
  mealSessionId: string;
  /** Must be the same object in each render. */
  initialState?: MealState;
  children: ReactNode;
}

/** Provides a separate meal state that exists until the screen is closed. */
export function MealSessionProvider({
  mealSessionId,
  initialState,
  children,
}: MealSessionProviderProps) {
  const dispatch = useAppDispatch();

  // Runs before the children's effects, which update the state.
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

const getMealSession = (mealSessionId: string) => ({
  mealSessionId,
  getMealState: () => mealStateSelectors.getState(store.getState(), mealSessionId),
  changeMeal: (action: MealAction) =>
    void store.dispatch(mealSessionActions.change(mealSessionId, action)),
});

/** Reads and updates the meal of this session, even after other meals were opened on top. */
export const useMealSession = () => getMealSession(use(MealSessionContext));

export function useMealState() {
  const mealSessionId = use(MealSessionContext);
  const initialState = use(InitialStateContext);
  return useAppSelector(state => mealStateSelectors.getState(state, mealSessionId, initialState));
}
