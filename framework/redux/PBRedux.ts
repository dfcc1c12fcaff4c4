/*
 * Gathers the framework's slices into one map of reducers and one object of actions and selectors.
 * The state type is derived from the reducer map, so a slice added there appears in it by itself,
 * but its actions and selectors have to be added by hand. Selectors find a slice by its key in
 * that map, so a store must mount the reducers under these same names.
 */
import { configureStore } from '@reduxjs/toolkit';
import { abTesting, adapterSelectors } from './abTesting';
import { auth } from './auth';
import { challenge } from './challenge';
import { feedback } from './feedback';
import { GlobalActions } from './GlobalActions';
import { notifications } from './notifications';
import { pbNonPersistent } from './pbNonPersistent';
import { session } from './session';

export const PBReducers = {
  feedback: feedback.reducer,
  notifications: notifications.reducer,
  challenge: challenge.reducer,
  abTesting: abTesting.reducer,
  pbNonPersistent: pbNonPersistent.reducer,
  session: session.reducer,
  auth: auth.reducer,
};

/** Slices that are never persisted. */
export const pbBlacklistPersistConfig = ['pbNonPersistent'] as const;

export type PBState = {
  [Name in keyof typeof PBReducers]: ReturnType<(typeof PBReducers)[Name]>;
};

const Actions = {
  Notifications: notifications.actions,
  Global: GlobalActions,
  Feedback: feedback.actions,
  Challenge: challenge.actions,
  ABTesting: abTesting.actions,
  PbNonPersistent: pbNonPersistent.actions,
  Session: session.actions,
  Auth: auth.actions,
};

/**
 * Each selector asks only for its own slice, so it also accepts a larger app state that contains
 * that key.
 */
const Selectors = {
  Notifications: { getState: (state: Pick<PBState, 'notifications'>) => state.notifications },
  Feedback: {
    getState: (state: Pick<PBState, 'feedback'>) => state.feedback,
    // On a new install this is still false before `addLaunch` has run, as the count starts at 0.
    isFirstColdStart: (state: Pick<PBState, 'feedback'>) => state.feedback.launchingCount === 1,
  },
  Challenge: { getState: (state: Pick<PBState, 'challenge'>) => state.challenge },
  ABTesting: adapterSelectors,
  PbNonPersistentSelectors: {
    getState: (state: Pick<PBState, 'pbNonPersistent'>) => state.pbNonPersistent,
  },
  Session: { getState: (state: Pick<PBState, 'session'>) => state.session },
  Auth: { getState: (state: Pick<PBState, 'auth'>) => state.auth },
};

export const PBRedux = { Actions, Selectors };

/** A store with only the framework's slices, for tests. */
export const PBStore = configureStore({ reducer: PBReducers });
