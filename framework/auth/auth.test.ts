/*
 * Runs `Auth` against the real Redux store and auth client, while `fetch`, `localStorage` and
 * error reporting are replaced. `beforeEach` prepares the globals and shared values, and `start`
 * then launches the module with or without a stored session. A test changes what `service`
 * answers, calls `Auth`, and compares the Redux state, the `stored` map and the calls to analytics
 * or `reportError`. `Auth` keeps its state at module level, so `afterEach` has to clean it up
 * between tests. The last tests check the helpers for errors, scopes and profiles directly.
 */
import { AppState } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { reportError } from '@/platform/errors/errors';
import * as google from '@/platform/signIn/googleSignIn';
import { SignInCancelledError } from '@/platform/signIn/socialSignIn.types';
import { Auth } from './Auth';
import { getAuthErrorMetadata, isNetworkLikeAuthError } from './authErrors';
import { getAppleProfile, getGoogleScopes } from './socialTokens';

// Vitest hoists this call above the imports, so `reportAuthFailure` gets the mock too. The mock is
// shared by the tests, and those that check its calls clear it first.
vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));

/**
 * Must match the key that `Auth.init` builds from `APP_NAME`, which `beforeEach` sets to
 * 'trivelon'.
 */
const KEY = 'trivelon-auth-token';
const HOUR_SECONDS = 3600;

const getNowInSeconds = () => Math.round(Date.now() / 1000);
const base64 = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
/**
 * Builds the three dot-separated parts of a JWT. Only `exp` varies, and no real signature is
 * computed.
 */
const createJwt = (exp: number) => `${base64({ alg: 'HS256' })}.${base64({ exp })}.c2ln`;

/**
 * A negative lifetime gives an expired session: at second 10,000, a lifetime of -3,600 sets
 * `expires_at` to 6,400. The token's own `exp` gets the same value, so the two agree.
 */
const createSession = (lifetimeSeconds: number) => ({
  access_token: createJwt(getNowInSeconds() + lifetimeSeconds),
  refresh_token: 'refresh',
  token_type: 'bearer',
  expires_in: lifetimeSeconds,
  expires_at: getNowInSeconds() + lifetimeSeconds,
  user: { id: 'ann', email: 'ann@mail.example', app_metadata: { provider: 'email' } },
});

const createResponse = (status: number, body: object = {}) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

const stored = new Map<string, string>();
const service = vi.fn<(url: string) => Promise<Response>>();
const auth = () => PBStore.getState().auth;
/**
 * The lowercased message is in the list that `isNetworkLikeAuthError` searches, so this failure
 * counts as a missing connection and not as a rejection.
 */
const goOffline = () => service.mockRejectedValue(new TypeError('Failed to fetch'));

/**
 * Launches the module as the app does: `init` first, then the bootstrap. Without a lifetime, no
 * session is stored and the launch finds no user.
 */
async function start(lifetimeSeconds?: number) {
  stored.clear();
  if (lifetimeSeconds !== undefined)
    stored.set(KEY, JSON.stringify(createSession(lifetimeSeconds)));
  // With `signupEnabled` set to false, errors about missing accounts are expected and stay
  // unreported, which the test of `sendEmailOtp` relies on.
  Auth.init({ supabaseUrl: 'https://auth.example', supabaseAnonKey: 'key', signupEnabled: false });
  // The promise isn't awaited yet. Timeouts and retries wait on the fake clock, so awaiting before
  // the clock advances could hang.
  const bootstrapped = Auth.onReduxPersistCompleted();
  await vi.advanceTimersByTimeAsync(60_000);
  await bootstrapped;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // `Auth.cleanup` calls `remove` on the subscription, so the mock has to return an object with
  // that method.
  vi.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  vi.stubGlobal('fetch', service);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  });
  // The reset drops the response or rejection that the previous test set.
  service.mockReset().mockResolvedValue(createResponse(200));
  setSharedValues({ APP_NAME: 'trivelon', INSTALL_ID: 'install', store: PBStore });
  PBStore.dispatch(PBRedux.Actions.Auth.reset());
});

afterEach(() => {
  // Otherwise the store listener would still be subscribed when the next `beforeEach` resets the
  // state, and could read the session again.
  Auth.cleanup();
  vi.restoreAllMocks();
});

test('restores the session at launch, and resets analytics once after signing out', async () => {
  const identify = vi.spyOn(Analytics, 'identify');
  const logout = vi.spyOn(Analytics, 'logout');
  await start(HOUR_SECONDS);
  expect(auth()).toMatchObject({ status: 'authenticated', user: { id: 'ann' } });

  await Auth.signOut();
  expect(auth()).toMatchObject({ status: 'signed_out', user: null });
  expect(stored.has(KEY)).toBe(false);
  // `syncIdentity` remembers the last ID, so further events for 'ann' don't identify her again.
  // Signing out replaces that ID with 'install', which also prevents a second logout.
  expect(identify.mock.calls).toEqual([['ann']]);
  expect(logout).toHaveBeenCalledTimes(1);
});

// No identity is remembered at launch, so `syncIdentity` just records the install ID. It calls
// `Analytics.logout` only if there was an earlier identity.
test('does not call analytics if no user is signed in', async () => {
  const identify = vi.spyOn(Analytics, 'identify');
  const logout = vi.spyOn(Analytics, 'logout');
  await start();
  expect(auth().status).toBe('signed_out');
  expect(identify).not.toHaveBeenCalled();
  expect(logout).not.toHaveBeenCalled();
});

test('keeps the user of an expired session without a network connection', async () => {
  goOffline();
  // The session expired an hour ago, so reading it needs a refresh, which fails offline.
  // `readSession` then falls back to the stored session.
  await start(-HOUR_SECONDS);
  expect(auth()).toMatchObject({ status: 'authenticated', user: { id: 'ann' } });
});

test('signs out if the service rejects the session', async () => {
  service.mockResolvedValue(
    createResponse(400, { error_code: 'refresh_token_not_found', msg: 'Invalid' }),
  );
  await start(-HOUR_SECONDS);
  expect(auth()).toMatchObject({ status: 'signed_out', user: null });
  // `Auth` doesn't delete the stored session at launch. The auth client does, once the service has
  // rejected the refresh token.
  expect(stored.has(KEY)).toBe(false);
});

test('restores the auth state from the session after all data was cleared', async () => {
  await start(HOUR_SECONDS);
  PBStore.dispatch(PBRedux.Actions.Global.clearAllData());
  // The store listener starts an asynchronous read when it sees the idle status. Advancing by zero
  // milliseconds lets that read finish.
  await vi.advanceTimersByTimeAsync(0);
  expect(auth()).toMatchObject({ status: 'authenticated', user: { id: 'ann' } });
});

test('signs out on this device without a network connection, with one warning', async () => {
  await start(HOUR_SECONDS);
  goOffline();
  vi.mocked(reportError).mockClear();

  await Auth.signOut();
  expect(auth().status).toBe('signed_out');
  expect(stored.has(KEY)).toBe(false);
  // The global sign-out fails with a network error, so `Auth.signOut` deletes the session locally
  // and reports the original failure afterwards. Comparing the whole list of calls proves that
  // there is just one report.
  const details = expect.objectContaining({ fallbackScope: 'local', fallbackSucceeded: true });
  expect(vi.mocked(reportError).mock.calls).toEqual([
    [expect.anything(), 'warning', { auth: details }],
  ]);
});

// Both responses reject the request and set the error state. They differ only in reporting:
// 'signup_disabled' is expected while sign-up is off, and 'bad' is not.
test.each([
  {
    name: 'a missing account',
    status: 422,
    body: { error_code: 'signup_disabled', msg: 'x' },
    reports: 0,
  },
  { name: 'a broken service', status: 400, body: { error_code: 'bad', msg: 'x' }, reports: 1 },
])('rejects for $name (reported errors: $reports)', async ({ status, body, reports }) => {
  await start();
  vi.mocked(reportError).mockClear();
  service.mockResolvedValue(createResponse(status, body));

  const request = Auth.sendEmailOtp({ email: 'ann@mail.example', shouldCreateUser: false });
  await expect(request).rejects.toMatchObject({ code: body.error_code });
  expect(auth()).toMatchObject({ status: 'error', lastEvent: 'email_otp_requested' });
  expect(reportError).toHaveBeenCalledTimes(reports);
});

test('rejects for a cancelled sign-in, without reporting it', async () => {
  await start();
  vi.mocked(reportError).mockClear();
  vi.spyOn(google, 'signInWithGoogle').mockRejectedValue(new SignInCancelledError());

  // A cancellation still rejects and reaches the Redux state as an error. Only the report is
  // skipped.
  await expect(Auth.signInWithGoogle(async () => {})).rejects.toThrow(/^cancelled$/);
  expect(auth()).toMatchObject({ status: 'error', error: 'cancelled' });
  expect(reportError).not.toHaveBeenCalled();
});

test('signing in fails without keys, but the launch continues', async () => {
  // Empty keys leave `Auth` without a client, so the bootstrap returns early. `sendEmailOtp` asks
  // for the client inside its `try` block, so the exception also ends up in the Redux state.
  Auth.init({ supabaseUrl: '', supabaseAnonKey: '' });
  await Auth.onReduxPersistCompleted();
  const notReady = 'Auth.init should be called before using the auth module';
  await expect(Auth.sendEmailOtp({ email: 'a@b.example' })).rejects.toThrow(notReady);
  expect(auth()).toMatchObject({ status: 'error', error: notReady });
});

// A number has no usable message and gets the general one, while a string is its own message.
// Numeric codes stay numbers.
test.each([
  [7, { errorMessage: 'Unknown auth error', errorName: null, errorCode: null }],
  ['offline', { errorMessage: 'offline', errorName: null, errorCode: null }],
  [Object.assign(new Error('x'), { code: 400 }), { errorMessage: 'x', errorCode: 400 }],
  [
    { code: 'busy', status: 503 },
    { errorCode: 'busy', errorStatus: 503 },
  ],
])('returns the metadata of the error %j', (failure, expected) => {
  expect(getAuthErrorMetadata(failure)).toMatchObject(expected);
});

test('detects network errors by name or message', () => {
  // This object has no usable message, so only its name can match. The later cases match by
  // message.
  expect(isNetworkLikeAuthError({ name: 'AuthRetryableFetchError' })).toBe(true);
  expect(isNetworkLikeAuthError(new Error('Network request failed'))).toBe(true);
  const firefox = 'NetworkError when attempting to fetch resource.';
  expect(isNetworkLikeAuthError(new TypeError(firefox))).toBe(true);
  expect(isNetworkLikeAuthError(new Error('Invalid login'))).toBe(false);
});

test('omits missing scopes and profile fields', () => {
  // Commas and runs of spaces both separate scopes, and empty parts are dropped.
  expect(getGoogleScopes(' a,b   c')).toEqual(['a', 'b', 'c']);
  expect(getGoogleScopes('')).toBeUndefined();
  // The empty object matters: `signInWithApple` skips the metadata update if the profile has no
  // keys.
  expect(getAppleProfile({ identityToken: null, email: null })).toEqual({});
  expect(getAppleProfile({ identityToken: null, email: null, givenName: 'Ann' })).toEqual({
    given_name: 'Ann',
    full_name: 'Ann',
  });
});
