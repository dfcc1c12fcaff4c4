import { type PayloadAction } from '@reduxjs/toolkit';

/** A reducer that takes over the given fields; one that is given as undefined is cleared. */
export const createUpdateReducer =
  <State extends object>() =>
  (state: State, { payload }: PayloadAction<Partial<State>>): State => ({ ...state, ...payload });
