import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from '@/framework/redux/GlobalActions';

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
  extraReducers: builder => builder.addCase(clearAllData, () => Root.onboarding),
});

export const rootSelectors = { getState: (state: { root: Root }) => state.root };
