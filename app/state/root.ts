import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What the app shows: the questionnaire, or itself. */
export enum Root {
  app = 'app',
  onboarding = 'onboarding',
}

export const root = createSlice({
  name: 'root',
  initialState: Root.onboarding as Root,
  reducers: {
    update: (_, { payload }: PayloadAction<Root>) => payload,
    reset: () => Root.onboarding,
  },
});

export type WithRoot = { root: Root };

export const rootSelectors = { getState: (state: WithRoot) => state.root };
