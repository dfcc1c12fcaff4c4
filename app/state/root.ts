/*
 * Keeps which navigator is shown, starting with onboarding until an update switches it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Which navigator is rendered at the root. */
export enum Root {
  app = 'app',
  onboarding = 'onboarding',
}

export const root = createSlice({
  name: 'root',
  initialState: Root.onboarding as Root,
  reducers: {
    // The state is a plain string that can't be mutated, so reducers return its replacement.
    update: (_, { payload }: PayloadAction<Root>) => payload,
    reset: () => Root.onboarding,
  },
});

export type WithRoot = { root: Root };

export const rootSelectors = { getState: (state: WithRoot) => state.root };
