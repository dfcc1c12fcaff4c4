import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';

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
    update: (state, { payload }: PayloadAction<Partial<NotificationsState>>) => ({
      ...state,
      ...payload,
    }),
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
