import { createSlice } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

interface PbNonPersistentState {
  /** `success` or another status of remote config. Undefined until the first fetch has finished. */
  remoteConfigFetchingStatus?: string;
  /** See `StoreVersion.isAppStoreReviewer`. Nothing is restricted. */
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
