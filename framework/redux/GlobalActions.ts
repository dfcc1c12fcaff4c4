import { createAction } from '@reduxjs/toolkit';

/** Resets all slices except `abTesting`. */
export const clearAllData = createAction('clearAllData');

export const GlobalActions = { clearAllData };
