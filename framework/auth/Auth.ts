import { AppState, type AppStateStatus } from 'react-native';
import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux } from '@/framework/redux/PBRedux';
import { APP_NAME, INSTALL_ID, store } from '@/framework/shared';
import {
  createAuthClient,
  type GoTrueClient,
  readStoredUser,
  type Session,
  signOutLocally,
  type User,
} from '@/platform/signIn/authClient';
import { reportError } from '@/platform/errors/errors';
import {
  getErrorMessage,
  isCancellation,
  isNetworkLikeAuthError,
  isSignupDisabled,
} from './authErrors';
import { mapAuthUser } from './mapAuthUser';
import { reportAuthFailure } from './reportAuthFailure';
import { getAppleToken, getGoogleToken, type GoogleOptions } from './socialTokens';

export interface AuthSettings {
  supabaseUrl: string;
  supabaseAnonKey: string;
  /** When false, nobody needs to hear that an account doesn't exist yet. */
  signupEnabled?: boolean;
  autoRefreshToken?: boolean;
  persistSession?: boolean;
}

interface EmailOtpRequest {
  email: string;
  shouldCreateUser?: boolean;
  data?: object;
  captchaToken?: string;
}

interface EmailOtpAnswer {
  email: string;
  token: string;
  type?: 'email' | 'signup' | 'invite' | 'magiclink' | 'recovery' | 'email_change';
  captchaToken?: string;
}

interface SessionAnswer {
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
/** Whom analytics last heard of. */
let lastIdentity: string | undefined;
let stopListening: (() => void)[] = [];

function ensureClient(): GoTrueClient {
  if (!client) throw new Error('Auth.init should be called before using the auth module');
  return client;
}

/** The answer's session, or its failure thrown. */
function sessionOf({ data, error }: SessionAnswer): Session | null {
  if (error) throw error;
  return data.session;
}

function report(action: string, failure: unknown, extra?: Record<string, unknown>) {
  const isExpected = settings?.signupEnabled === false && isSignupDisabled(failure);
  if (!isExpected && !isCancellation(failure)) reportAuthFailure(action, failure, extra);
}

function fail(event: string, failure: unknown, extra?: Record<string, unknown>) {
  report(event, failure, extra);
  store.dispatch(setError({ message: getErrorMessage(failure), event }));
}

/** Runs a step of signing in; its failure is reported, kept in the store and passed on. */
async function attempt<Result>(
  event: string,
  step: () => Promise<Result>,
  extra?: Record<string, unknown>,
): Promise<Result> {
  try {
    return await step();
  } catch (failure) {
    fail(event, failure, extra);
    throw failure;
  }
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

function showUser(event: string, user?: User, sessionExpiresAt?: number) {
  store.dispatch(
    user
      ? setAuthenticated({ user: mapAuthUser(user), event, sessionExpiresAt })
      : setSignedOut(event),
  );
  syncIdentity(user?.id);
}

const showSession = (event: string, session: Session | null) =>
  showUser(event, session?.user, session?.expires_at);

/** Without a network an expired session can't be renewed, but its person is still signed in. */
async function findUserOffline(error: Error) {
  return isNetworkLikeAuthError(error) ? readStoredUser(storageKey) : undefined;
}

async function syncInitialSessionState(): Promise<void> {
  const event = 'INITIAL_SESSION';
  isReadingSession = true;
  try {
    const { data, error } = await ensureClient().getSession();
    const user = error ? await findUserOffline(error) : data.session?.user;
    showUser(event, user, data.session?.expires_at);
    if (error && !user) fail(event, error);
  } finally {
    isReadingSession = false;
  }
}

/** Clearing all data forgets who is signed in, while the session stays: it's asked again. */
function agreeWithSession() {
  if (getState().status !== 'idle' || isReadingSession) return;
  syncInitialSessionState().catch(failure => fail('INITIAL_SESSION', failure));
}

async function updateAutoRefresh(appState: AppStateStatus): Promise<void> {
  if (settings?.autoRefreshToken === false) return;
  if (appState === 'active') await client?.startAutoRefresh();
  else await client?.stopAutoRefresh();
}

function listen(toClient: GoTrueClient) {
  const { data } = toClient.onAuthStateChange((event, session) => {
    // The first session is read on its own, because here it's also missing without a network.
    if (event !== 'INITIAL_SESSION') showSession(event, session);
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

/** Gives the failure instead of throwing it. */
const failureOf = (answer: Promise<{ error: Error | null }>): Promise<unknown> =>
  answer.then(
    ({ error }) => error,
    (failure: unknown) => failure,
  );

/** Signing in and out. Without the service's keys nobody can. */
export const Auth = {
  init(authSettings: AuthSettings): void {
    cleanup();
    settings = authSettings;
    storageKey = `${APP_NAME || 'pellbase'}-auth-token`;
    const {
      supabaseUrl,
      supabaseAnonKey,
      autoRefreshToken = true,
      persistSession = true,
    } = settings;
    client =
      supabaseUrl && supabaseAnonKey
        ? createAuthClient({
            supabaseUrl,
            supabaseAnonKey,
            storageKey,
            autoRefreshToken,
            persistSession,
          })
        : undefined;
  },

  /** Finds out who is signed in, and follows it from then on. */
  async onReduxPersistCompleted(): Promise<void> {
    if (!client || isBootstrapped) return;
    isBootstrapped = true;
    listen(client);
    await updateAutoRefresh(AppState.currentState);
    try {
      await syncInitialSessionState();
    } finally {
      stopListening.push(store.subscribe(agreeWithSession));
    }
  },

  signInWithGoogle(options: GoogleOptions = {}): Promise<Session | null> {
    store.dispatch(setLoading('google_native'));
    return attempt('google_native', async () => {
      const credentials = await getGoogleToken(options);
      return sessionOf(await ensureClient().signInWithIdToken(credentials));
    });
  },

  signInWithApple({ captchaToken }: { captchaToken?: string } = {}): Promise<Session | null> {
    store.dispatch(setLoading('apple_native'));
    return attempt('apple_native', async () => {
      const { credentials, profile } = await getAppleToken();
      const options = { captchaToken };
      const answer = await ensureClient().signInWithIdToken({ ...credentials, options });
      const session = sessionOf(answer);

      if (Object.keys(profile).length > 0) {
        const failure = await failureOf(ensureClient().updateUser({ data: profile }));
        if (failure) report('apple_metadata_update', failure);
      }
      return session;
    });
  },

  /** Has a one-time code sent to the address. */
  sendEmailOtp({ email, ...options }: EmailOtpRequest): Promise<void> {
    const { shouldCreateUser = true } = options;
    store.dispatch(update({ error: null, lastEvent: 'email_otp_requested' }));
    return attempt(
      'email_otp_requested',
      async () => {
        const { error } = await ensureClient().signInWithOtp({ email, options });
        if (error) throw error;
      },
      { shouldCreateUser },
    );
  },

  verifyEmailOtp({
    email,
    token,
    type = 'email',
    captchaToken,
  }: EmailOtpAnswer): Promise<Session | null> {
    store.dispatch(setLoading('otp_verify'));
    const options = { captchaToken };
    return attempt(
      'otp_verify',
      async () => sessionOf(await ensureClient().verifyOtp({ email, token, type, options })),
      { otpType: type },
    );
  },

  async getSession(): Promise<Session | null> {
    return sessionOf(await ensureClient().getSession());
  },

  /** Adopts a session that was made elsewhere. */
  setSession(tokens: Pick<Session, 'access_token' | 'refresh_token'>): Promise<Session | null> {
    store.dispatch(setLoading('set_session'));
    return attempt('set_session', async () => {
      const session = sessionOf(await ensureClient().setSession(tokens));
      showSession('set_session', session);
      return session;
    });
  },

  async getUser(): Promise<User | null> {
    const { data, error } = await ensureClient().getUser();
    if (error) throw error;
    return data.user;
  },

  async getUserId(): Promise<string | null> {
    return (await Auth.getUser())?.id ?? null;
  },

  /** Signs out everywhere; without a network, on this device. */
  async signOut(): Promise<void> {
    store.dispatch(setLoading('sign_out'));
    const failure = await failureOf(ensureClient().signOut());
    if (!failure) return;

    const isFallback = isNetworkLikeAuthError(failure);
    const localFailure = isFallback ? await failureOf(Auth.signOutOnDevice()) : failure;
    const extra = {
      fallbackScope: isFallback ? 'local' : null,
      fallbackSucceeded: !localFailure,
    };
    if (localFailure) {
      fail('sign_out', localFailure, extra);
      throw localFailure;
    }
    report('sign_out', failure, extra);
  },

  /** Forgets the session here, whatever the service says. */
  signOutOnDevice: () => signOutLocally(ensureClient(), storageKey),

  cleanup,
};
