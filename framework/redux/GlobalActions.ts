import { createAction } from '@reduxjs/toolkit';

/** Every slice but the experiments' answers it with its defaults. */
export const clearAllData = createAction('clearAllData');

export const GlobalActions = { clearAllData };
