/*
 * Checks that signing in and out stay consistent when responses are slow, rejected or missing, and
 * when attempts overlap. `serve` replaces `fetch` and answers according to `responses`, while
 * `signIn` turns an attempt into a text that tests can compare. `start` stores an optional
 * previous user and launches `Auth`. Tests then advance the fake clock and compare the stored user
 * with the one in Redux, since the two must agree.
 */
import { AppState } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { Auth } from './Auth';

const KEY = 'trivelon-auth-token';

/** A simulated response: immediate or late, successful or rejected, or none at all. */
type SimulatedResponse = 'ok' | 'late' | 'rejected' | 'rejected late' | 'offline' | 'never';
const RESPONSES: SimulatedResponse[] = [
  'ok',
  'late',
  'rejected',
  'rejected late',
  'offline',
  'never',
];

const base64 = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/**
 * The ID is part of the access token, so the tokens of different users differ. The session lasts
 * an hour, longer than the tests advance the clock, so it needs no refresh.
 */
function createSession(id: string) {
  const exp = Math.round(Date.now() / 1000) + 3600;
  return {
    access_token: `${base64({ alg: 'HS256' })}.${base64({ exp, id })}.c2ln`,
    refresh_token: id,
    token_type: 'bearer',
    expires_in: 3600,
    expires_at: exp,
    user: { id, email: `${id}@mail.example`, app_metadata: {} },
  };
}

async function respond<Result>(
  response: SimulatedResponse,
  succeed: () => Result,
  reject: () => Result,
): Promise<Result> {
  // The order matters: these two responses end here, before the wait and the choice between
  // success and rejection.
  if (response === 'never') return new Promise(() => {});
  if (response === 'offline') throw new TypeError('Failed to fetch');
  // Applies to 'late' and 'rejected late'. The latter waits 25 seconds and then rejects.
  if (response.includes('late')) await new Promise(resolve => setTimeout(resolve, 25_000));
  return response.startsWith('rejected') ? reject() : succeed();
}

/**
 * Without a body, `undefined` is passed on. The `Response` constructor requires this for status
 * 204, as it throws if there is a body.
 */
const createResponse = (status: number, body?: object) =>
  new Response(body && JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });

const stored = new Map<string, string>();
const auth = () => PBStore.getState().auth;
/**
 * Without a stored session, this parses 'null' and the optional chaining gives undefined.
 */
const getStoredUserId = () => JSON.parse(stored.get(KEY) ?? 'null')?.user.id as string | undefined;
/** Responses to a sign-in code, and to revoking a session, which signing in can also do. */
let responses = { code: 'ok' as SimulatedResponse, logout: 'ok' as SimulatedResponse };

async function serve(url: string, init?: RequestInit) {
  const { code, logout } = responses;
  // Has to come first, since the code below expects a one-time code in the request body.
  if (url.includes('/logout')) {
    // `Auth.signOut` accepts 401, 403 and 404 as a session that is already over. Status 429 isn't
    // among them, so it makes signing out fail.
    return respond(
      logout,
      () => createResponse(204),
      () => createResponse(429, { error_code: 'over_request_rate_limit', msg: 'Slow down' }),
    );
  }
  const { token } = JSON.parse(String(init?.body)) as { token: string };
  // Only the first sign-in receives the responses of the test.
  return respond(
    token === 'ben' ? code : 'ok',
    () => createResponse(200, createSession(token)),
    () =>
      createResponse(403, { error_code: 'otp_expired', msg: 'Token has expired or is invalid' }),
  );
}

/** The user's ID is the one-time code. `account` is the response to validating the new session. */
function signIn(id: string, account: SimulatedResponse = 'ok') {
  const check = () =>
    respond(
      account,
      () => id,
      () => {
        throw new Error('No such account');
      },
    );
  // Never rejects: a failure becomes its message, so an attempt that fails while the clock
  // advances causes no unhandled rejection.
  return Auth.verifyEmailOtp({ email: `${id}@mail.example`, token: id }, check).then(
    // After a successful sign-in, the user must be the new one.
    () => (auth().user?.id === id ? 'signed in' : 'signed in as another user'),
    (error: Error) => error.message,
  );
}

/**
 * Can run repeatedly within a test, because `Auth.init` removes the listeners of the previous
 * launch.
 */
async function start(id?: string) {
  stored.clear();
  if (id) stored.set(KEY, JSON.stringify(createSession(id)));
  PBStore.dispatch(PBRedux.Actions.Auth.reset());
  Auth.init({ supabaseUrl: 'https://auth.example', supabaseAnonKey: 'key', signupEnabled: false });
  // Needs no clock advance, since a stored session is still valid for an hour and can be read
  // without a request.
  await Auth.onReduxPersistCompleted();
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  vi.stubGlobal('fetch', serve);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  });
  setSharedValues({ APP_NAME: 'trivelon', INSTALL_ID: 'install', store: PBStore });
  responses = { code: 'ok', logout: 'ok' };
});

afterEach(() => {
  Auth.cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Six responses for the code times six for the account give 36 combinations.
 */
const combinations = RESPONSES.flatMap(code => RESPONSES.map(account => ({ code, account })));

test.each(combinations)(
  'keeps the previous user unless signing in succeeds (code: $code, account: $account)',
  async ({ code, account }) => {
    for (const previousId of [undefined, 'ann']) {
      await start(previousId);
      // Revoking a session gets the same response as the code, which shows that a slow or failed
      // revocation doesn't change the outcome.
      responses = { code, logout: code };
      // In the app, the request for the account has a timeout, so it is never pending forever.
      const outcome = signIn('ben', account === 'never' ? 'offline' : account);
      // Two late responses take 25 + 25 = 50 seconds, so 70 are enough. An unanswered code request
      // must also have failed by then, or awaiting the outcome would hang.
      await vi.advanceTimersByTimeAsync(70_000);
      const isSignedIn = (await outcome) === 'signed in';
      expect(isSignedIn).toBe(
        [code, account].every(response => response === 'ok' || response === 'late'),
      );
      expect(getStoredUserId()).toBe(isSignedIn ? 'ben' : previousId);
      expect(auth().user?.id).toBe(isSignedIn ? 'ben' : previousId);
    }
  },
);

test.each(combinations)(
  'only the latest of two sign-ins takes effect (responses to the first: $code, $account)',
  async ({ code, account }) => {
    await start('ann');
    // Revocations are never answered, so the second sign-in can only succeed if it doesn't wait
    // for them.
    responses = { code, logout: 'never' };
    const first = signIn('ben', account);
    // After one second, immediate responses have completed the first attempt, while late ones
    // arrive when the second has already finished.
    await vi.advanceTimersByTimeAsync(1_000);
    const second = signIn('cleo');
    await vi.advanceTimersByTimeAsync(70_000);
    expect(await second).toBe('signed in');
    expect([getStoredUserId(), auth().user?.id, auth().status]).toEqual([
      'cleo',
      'cleo',
      'authenticated',
    ]);
    // An attempt without a response may still be pending, so it isn't awaited. An attempt that
    // finished before the second one may well have signed in.
    if (code !== 'never' && account !== 'never')
      expect(await first).not.toBe('signed in as another user');
  },
);

test.each(RESPONSES)('signing out takes at most five seconds (response: %s)', async logout => {
  await start('ann');
  responses.logout = logout;
  const outcome = Auth.signOut().then(
    () => 'signed out',
    () => 'rejected',
  );
  // Awaiting the outcome after exactly five seconds would hang if signing out took longer.
  await vi.advanceTimersByTimeAsync(5_000);
  const isSignedOut = (await outcome) === 'signed out';
  // Only an immediate rejection keeps the user. 'rejected late' would arrive after 25 seconds, but
  // the timeout comes first and counts as a network failure, so the user is signed out locally.
  expect(isSignedOut).toBe(logout !== 'rejected');
  expect([getStoredUserId(), auth().user?.id]).toEqual(
    isSignedOut ? [undefined, undefined] : ['ann', 'ann'],
  );

  expect(await signIn('cleo')).toBe('signed in');
  // Lets late responses to the sign-out arrive, which must not remove the new user.
  await vi.advanceTimersByTimeAsync(70_000);
  expect([getStoredUserId(), auth().user?.id]).toEqual(['cleo', 'cleo']);
});

test('a late response does not sign the user in again after signing out', async () => {
  await start('ann');
  responses.code = 'late';
  const outcome = signIn('ben');
  await vi.advanceTimersByTimeAsync(1_000);
  await Auth.signOut();
  await vi.advanceTimersByTimeAsync(70_000);
  // Signing out also raises the attempt number. When the code's response arrives after 25 seconds,
  // the attempt is outdated and its session is discarded.
  expect(await outcome).toBe('cancelled');
  expect([getStoredUserId(), auth().user]).toEqual([undefined, null]);
});

test('a session that can’t be refreshed does not block signing in', async () => {
  await start('ann');
  vi.stubGlobal('fetch', (url: string, init?: RequestInit) =>
    url.includes('refresh_token') ? new Promise(() => {}) : serve(url, init),
  );
  // An `expires_at` of 1 is long past, so reading the session starts the refresh that is never
  // answered.
  const expired = { ...createSession('ann'), expires_at: 1 };
  stored.set(KEY, JSON.stringify(expired));
  // The expectation is attached before the clock advances, so the rejection is already handled
  // when the timeout occurs.
  const session = expect(Auth.getSession()).rejects.toThrow('Network request failed');
  await vi.advanceTimersByTimeAsync(5_000);
  await session;
  // A failed `getSession` only rejects and doesn't touch the Redux state.
  expect(auth().user?.id).toBe('ann');
  // Signing in uses a separate client and writes the new session directly to storage, so it
  // doesn't wait for the pending refresh.
  expect(await signIn('cleo')).toBe('signed in');
  await vi.advanceTimersByTimeAsync(70_000);
  expect([getStoredUserId(), auth().user?.id]).toEqual(['cleo', 'cleo']);
});
