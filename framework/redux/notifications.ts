import { createSlice } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

interface NotificationsState {
  /** The one automatic request for permission has been made, whatever came of it. */
  isPermissionsWereRequested: boolean;
  isEnabled: boolean;
  receivedIds?: string[];
}

const initialState: NotificationsState = { isPermissionsWereRequested: false, isEnabled: false };

export const notifications = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    update: createUpdateReducer<NotificationsState>(),
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
