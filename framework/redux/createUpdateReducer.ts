import { type PayloadAction } from '@reduxjs/toolkit';

/** Merges the payload into the state. Fields that are set to undefined are cleared. */
export const createUpdateReducer =
  <State extends object>() =>
  (state: State, { payload }: PayloadAction<Partial<State>>): State => ({ ...state, ...payload });
