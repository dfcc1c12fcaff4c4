import { createSlice } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

/** What holds for one run of the app; never saved. */
interface PbNonPersistentState {
  /** "success" or another word of the remote configuration; absent until the first fetch ends. */
  remoteConfigFetchingStatus?: string;
  isRestrictedVersionForReview: boolean;
}

const initialState: PbNonPersistentState = { isRestrictedVersionForReview: false };

export const pbNonPersistent = createSlice({
  name: 'pbNonPersistent',
  initialState,
  reducers: {
    update: createUpdateReducer<PbNonPersistentState>(),
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
