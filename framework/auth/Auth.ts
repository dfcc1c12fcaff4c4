import { AppState, type AppStateStatus } from 'react-native';
import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux } from '@/framework/redux/PBRedux';
import { APP_NAME, INSTALL_ID, store } from '@/framework/shared';
import {
  createAuthClient,
  deleteSession,
  type GoTrueClient,
  readStoredSession,
  type Session,
  SHORT_TIMEOUT_MS,
  storeSession,
  type User,
} from '@/platform/signIn/authClient';
import { SignInCancelledError } from '@/platform/signIn/socialSignIn.types';
import { reportError } from '@/platform/errors/errors';
import { withTimeout } from '@/platform/withTimeout';
import {
  getErrorMessage,
  isCancellation,
  isNetworkLikeAuthError,
  isSessionOver,
  isSignupDisabled,
} from './authErrors';
import { mapAuthUser } from './mapAuthUser';
import { reportAuthFailure } from './reportAuthFailure';
import { getAppleToken, getGoogleToken, type GoogleOptions } from './socialTokens';

export interface AuthSettings {
  supabaseUrl: string;
  supabaseAnonKey: string;
  /** If false, errors about missing accounts aren't reported. */
  signupEnabled?: boolean;
  autoRefreshToken?: boolean;
}

/**
 * Validates a new session before it becomes active. If it throws, the session is revoked and the
 * current user stays signed in.
 */
type ValidateSession<Result> = (session: Session) => Promise<Result>;

interface EmailOtpRequest {
  email: string;
  shouldCreateUser?: boolean;
  data?: object;
  captchaToken?: string;
}

interface EmailOtpVerification {
  email: string;
  token: string;
  type?: 'email' | 'signup' | 'invite' | 'magiclink' | 'recovery' | 'email_change';
  captchaToken?: string;
}

type Tokens = Pick<Session, 'access_token' | 'refresh_token'>;

interface SessionResponse {
  data: { session: Session | null };
  error: Error | null;
}

const { update, setLoading, setAuthenticated, setSignedOut, setError } = PBRedux.Actions.Auth;
const getState = () => PBRedux.Selectors.Auth.getState(store.getState());

let settings: AuthSettings | undefined;
let client: GoTrueClient | undefined;
let storageKey = '';
let isBootstrapped = false;
let isReadingSession = false;
/** Number of the latest sign-in or sign-out. Results of earlier ones are ignored. */
let latestAttempt = 0;
/** Incremented when a sign-in or sign-out succeeds. Sessions read before are outdated then. */
let sessionRevision = 0;
/** The ID that was last passed to analytics. */
let lastIdentity: string | undefined;
let stopListening: (() => void)[] = [];

function ensureClient(): GoTrueClient {
  if (!client) throw new Error('Auth.init should be called before using the auth module');
  return client;
}

/** A client without persistence. Its requests don't affect the current session. */
function createEphemeralClient(): GoTrueClient {
  ensureClient();
  const { supabaseUrl = '', supabaseAnonKey = '' } = settings ?? {};
  return createAuthClient({ supabaseUrl, supabaseAnonKey });
}

function getSessionOrThrow({ data, error }: SessionResponse): Session | null {
  if (error) throw error;
  return data.session;
}

function report(action: string, failure: unknown, extra?: Record<string, unknown>) {
  const isExpected = settings?.signupEnabled === false && isSignupDisabled(failure);
  if (!isExpected && !isCancellation(failure)) reportAuthFailure(action, failure, extra);
}

function handleFailure(event: string, failure: unknown, extra?: Record<string, unknown>) {
  report(event, failure, extra);
  store.dispatch(setError({ message: getErrorMessage(failure), event }));
}

function syncIdentity(userId?: string) {
  if (userId) {
    if (userId !== lastIdentity) Analytics.identify(userId);
    lastIdentity = userId;
  } else if (INSTALL_ID && INSTALL_ID !== lastIdentity) {
    if (lastIdentity) Analytics.logout();
    lastIdentity = INSTALL_ID;
  }
}

function setUser(event: string, user?: User, sessionExpiresAt?: number) {
  store.dispatch(
    user
      ? setAuthenticated({ user: mapAuthUser(user), event, sessionExpiresAt })
      : setSignedOut(event),
  );
  syncIdentity(user?.id);
}

const setUserFromSession = (event: string, session: Session | null) =>
  setUser(event, session?.user, session?.expires_at);

/** Without a network connection, the user of an expired session stays signed in. */
async function readSession(): Promise<Session | null> {
  try {
    return await Auth.getSession();
  } catch (failure) {
    if (!isNetworkLikeAuthError(failure)) throw failure;
    return (await readStoredSession(storageKey)) ?? null;
  }
}

async function syncInitialSessionState(): Promise<void> {
  const event = 'INITIAL_SESSION';
  const initialRevision = sessionRevision;
  isReadingSession = true;
  try {
    const session = await readSession();
    if (sessionRevision === initialRevision) setUserFromSession(event, session);
  } catch (failure) {
    if (sessionRevision !== initialRevision) return;
    setUser(event);
    handleFailure(event, failure);
  } finally {
    isReadingSession = false;
  }
}

/** Clearing all data resets the auth state but not the session, so the state is synced again. */
function resyncWithSession() {
  if (getState().status !== 'idle' || isReadingSession) return;
  syncInitialSessionState().catch(failure => handleFailure('INITIAL_SESSION', failure));
}

async function updateAutoRefresh(appState: AppStateStatus): Promise<void> {
  if (settings?.autoRefreshToken === false) return;
  if (appState === 'active') await client?.startAutoRefresh();
  else await client?.stopAutoRefresh();
}

function subscribe(authClient: GoTrueClient) {
  const { data } = authClient.onAuthStateChange((event, session) => {
    // `syncInitialSessionState` handles this event: here the session is also null when offline.
    if (event !== 'INITIAL_SESSION') setUserFromSession(event, session);
  });
  const appState = AppState.addEventListener('change', state => {
    updateAutoRefresh(state).catch(error => reportError(error));
  });
  stopListening = [() => data.subscription.unsubscribe(), () => appState.remove()];
}

function cleanup(): void {
  stopListening.forEach(stop => stop());
  stopListening = [];
  isBootstrapped = false;
  lastIdentity = undefined;
}

/** Resolves to the error instead of rejecting. */
const getFailure = (promise: Promise<unknown>): Promise<unknown> =>
  promise.then(
    () => undefined,
    (failure: unknown) => failure ?? new Error('Unknown auth error'),
  );

/** Revokes an unused session. Errors are ignored, since it expires anyway. */
function revokeSession({ access_token: token }: Session) {
  ensureClient()
    .admin.signOut(token, 'local')
    .catch(() => {});
}

async function activateSession(event: string, session: Session) {
  const previous = await readStoredSession(storageKey).catch(() => undefined);
  await storeSession(storageKey, session);
  sessionRevision++;
  setUserFromSession(event, session);
  if (previous) revokeSession(previous);
}

/**
 * Signs in. The current user stays signed in until `validate` has accepted the new session. Of
 * several attempts, only the latest takes effect.
 */
async function performSignIn<Result>(
  event: string,
  start: (ephemeralClient: GoTrueClient) => Promise<SessionResponse>,
  validate: ValidateSession<Result>,
  extra?: Record<string, unknown>,
): Promise<Result> {
  const attempt = ++latestAttempt;
  let session: Session | null = null;
  store.dispatch(setLoading(event));
  try {
    session = await createSession(event, start, extra);
    const result = await validate(session);
    if (attempt !== latestAttempt) throw new SignInCancelledError();
    await activateSession(event, session);
    return result;
  } catch (failure) {
    if (session) revokeSession(session);
    if (attempt !== latestAttempt) throw new SignInCancelledError();
    store.dispatch(setError({ message: getErrorMessage(failure), event }));
    throw failure;
  }
}

/** Creates a session without activating it. */
async function createSession(
  event: string,
  start: (ephemeralClient: GoTrueClient) => Promise<SessionResponse>,
  extra?: Record<string, unknown>,
): Promise<Session> {
  try {
    const session = getSessionOrThrow(await start(createEphemeralClient()));
    if (!session) throw new Error('The sign-in service gave no session');
    return session;
  } catch (failure) {
    report(event, failure, extra);
    throw failure;
  }
}

async function signOutGlobally() {
  const initialRevision = sessionRevision;
  const { data, error } = await ensureClient().getSession();
  if (error && isNetworkLikeAuthError(error)) throw error;
  // Reading the session can take long, and another user may have signed in meanwhile.
  if (!data.session || sessionRevision !== initialRevision) return;
  const response = await ensureClient().admin.signOut(data.session.access_token);
  if (response.error && !isSessionOver(response.error)) throw response.error;
}

/** Authentication. Signing in fails without the service's keys. */
export const Auth = {
  init(authSettings: AuthSettings): void {
    cleanup();
    settings = authSettings;
    // The framework's name replaces a missing app name.
    storageKey = `${APP_NAME || 'pellbase'}-auth-token`;
    const { supabaseUrl, supabaseAnonKey, autoRefreshToken = true } = settings;
    client =
      supabaseUrl && supabaseAnonKey
        ? createAuthClient({ supabaseUrl, supabaseAnonKey, storageKey, autoRefreshToken })
        : undefined;
  },

  /** Restores the session and subscribes to its changes. */
  async onReduxPersistCompleted(): Promise<void> {
    if (!client || isBootstrapped) return;
    isBootstrapped = true;
    subscribe(client);
    await updateAutoRefresh(AppState.currentState);
    try {
      await syncInitialSessionState();
    } finally {
      stopListening.push(store.subscribe(resyncWithSession));
    }
  },

  signInWithGoogle<Result>(
    validate: ValidateSession<Result>,
    options: GoogleOptions = {},
  ): Promise<Result> {
    const start = async (ephemeralClient: GoTrueClient) =>
      ephemeralClient.signInWithIdToken(await getGoogleToken(options));
    return performSignIn('google_native', start, validate);
  },

  signInWithApple<Result>(validate: ValidateSession<Result>): Promise<Result> {
    const start = async (ephemeralClient: GoTrueClient) => {
      const { credentials, profile } = await getAppleToken();
      const response = await ephemeralClient.signInWithIdToken(credentials);
      if (response.error || Object.keys(profile).length === 0) return response;

      const { data, error } = await ephemeralClient.updateUser({ data: profile });
      if (error) report('apple_metadata_update', error);
      const user = data.user ?? response.data.user;
      return { ...response, data: { session: { ...response.data.session, user } } };
    };
    return performSignIn('apple_native', start, validate);
  },

  async sendEmailOtp({ email, ...options }: EmailOtpRequest): Promise<void> {
    const { shouldCreateUser = true } = options;
    const event = 'email_otp_requested';
    store.dispatch(update({ error: null, lastEvent: event }));
    try {
      const { error } = await ensureClient().signInWithOtp({ email, options });
      if (error) throw error;
    } catch (failure) {
      handleFailure(event, failure, { shouldCreateUser });
      throw failure;
    }
  },

  verifyEmailOtp<Result>(
    { email, token, type = 'email', captchaToken }: EmailOtpVerification,
    validate: ValidateSession<Result>,
  ): Promise<Result> {
    const params = { email, token, type, options: { captchaToken } };
    return performSignIn(
      'otp_verify',
      ephemeralClient => ephemeralClient.verifyOtp(params),
      validate,
      { otpType: type },
    );
  },

  /** Signs in with the tokens of an existing session. */
  setSession<Result>(
    getTokens: () => Promise<Tokens>,
    validate: ValidateSession<Result>,
  ): Promise<Result> {
    return performSignIn(
      'set_session',
      async ephemeralClient => ephemeralClient.setSession(await getTokens()),
      validate,
    );
  },

  async getSession(): Promise<Session | null> {
    return getSessionOrThrow(await withTimeout(SHORT_TIMEOUT_MS, ensureClient().getSession()));
  },

  /** Checks whether the session's account still exists. */
  async getAccountState({
    access_token: token,
  }: Session): Promise<'exists' | 'deleted' | 'signedOut'> {
    const { error } = await withTimeout(SHORT_TIMEOUT_MS, ensureClient().getUser(token));
    if (!error) return 'exists';
    if (error.code === 'user_not_found') return 'deleted';
    if (isSessionOver(error)) return 'signedOut';
    throw error;
  },

  /** Signs out on all devices, or only on this one without a network connection. */
  async signOut(): Promise<void> {
    // Cancels a sign-in that is still running.
    latestAttempt++;
    const initialRevision = sessionRevision;
    store.dispatch(setLoading('sign_out'));
    const failure = await getFailure(withTimeout(SHORT_TIMEOUT_MS, signOutGlobally()));
    const isFallback = !!failure && isNetworkLikeAuthError(failure);
    // Keeps a user who has signed in meanwhile.
    const signOutLocally = () =>
      sessionRevision === initialRevision ? Auth.signOutOnDevice() : Promise.resolve();
    const lastFailure = failure && !isFallback ? failure : await getFailure(signOutLocally());
    const extra = { fallbackScope: isFallback ? 'local' : null, fallbackSucceeded: !lastFailure };
    if (lastFailure) {
      handleFailure('sign_out', lastFailure, extra);
      throw lastFailure;
    }
    if (failure) report('sign_out', failure, extra);
  },

  /** Removes the session from this device, without a request to the service. */
  async signOutOnDevice(): Promise<void> {
    await deleteSession(storageKey);
    sessionRevision++;
    setUser('sign_out');
  },

  cleanup,
};
