import { createSlice } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

interface NotificationsState {
  /** Whether the permission was requested automatically, which only happens once. */
  isPermissionsWereRequested: boolean;
  isEnabled: boolean;
  /** Set by `markNotificationAsReceived`, which the app doesn't call. */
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
