/*
 * Holds the sign-in state, which moves through loading to authenticated, signed out or error. The
 * transitions that settle who the user is rebuild the whole state, while loading and errors keep
 * the user and expiry they find. Both reset and the app-wide `clearAllData` return to the initial
 * state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

export interface AuthUser {
  id: string;
  email: string | null;
  displayName: string | null;
  avatarUrl: string | null;
  phone: string | null;
  isAnonymous: boolean;
  role: string | null;
  provider: string | null;
  providers: string[];
  lastSignInAt: string | null;
  emailConfirmedAt: string | null;
}

type AuthStatus = 'idle' | 'loading' | 'authenticated' | 'signed_out' | 'error';

interface AuthState {
  status: AuthStatus;
  /** Whether the status was determined: signed in, signed out or an error. */
  isInitialized: boolean;
  /** The auth client's event or app's action that last changed this state, for error reports. */
  lastEvent: string | null;
  error: string | null;
  /** Unix timestamp in seconds. */
  sessionExpiresAt: number | null;
  user: AuthUser | null;
}

interface Authenticated {
  user: AuthUser;
  event?: string | null;
  sessionExpiresAt?: number | null;
}

interface Failed {
  message: string;
  event?: string | null;
}

const initialState: AuthState = {
  status: 'idle',
  isInitialized: false,
  lastEvent: null,
  error: null,
  sessionExpiresAt: null,
  user: null,
};

export const auth = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    update: createUpdateReducer<AuthState>(),
    // The user and expiry stay in place during a refresh, but `isInitialized` is false until a
    // result arrives.
    setLoading: (state, { payload: event }: PayloadAction<string | undefined>) => ({
      ...state,
      status: 'loading',
      isInitialized: false,
      lastEvent: event ?? null,
      error: null,
    }),
    // Ignores the old state, so an expiry or event that the payload lacks becomes null and isn't
    // carried over from an earlier session.
    setAuthenticated: (_state, { payload }: PayloadAction<Authenticated>) => ({
      status: 'authenticated',
      isInitialized: true,
      lastEvent: payload.event ?? null,
      error: null,
      sessionExpiresAt: payload.sessionExpiresAt ?? null,
      user: payload.user,
    }),
    // Spreading the initial state is what drops the user and the expiry.
    setSignedOut: (_state, { payload: event }: PayloadAction<string | undefined>) => ({
      ...initialState,
      status: 'signed_out',
      isInitialized: true,
      lastEvent: event ?? null,
    }),
    // A failure doesn't sign anyone out: after a failed refresh the status is `error` while the
    // user is still set, so a user alone doesn't imply the `authenticated` status.
    setError: (state, { payload }: PayloadAction<Failed>) => ({
      ...state,
      status: 'error',
      isInitialized: true,
      lastEvent: payload.event ?? null,
      error: payload.message,
    }),
    reset: () => initialState,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
