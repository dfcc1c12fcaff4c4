import { AppState } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { Auth } from './Auth';

const KEY = 'trivelon-auth-token';

/** A simulated response: immediate or late, successful or rejected, or none at all. */
type Way = 'well' | 'late' | 'refused' | 'refused late' | 'offline' | 'never';
const WAYS: Way[] = ['well', 'late', 'refused', 'refused late', 'offline', 'never'];

const base64 = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

function sessionOf(id: string) {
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

async function answer<Answer>(way: Way, good: () => Answer, bad: () => Answer): Promise<Answer> {
  if (way === 'never') return new Promise(() => {});
  if (way === 'offline') throw new TypeError('Failed to fetch');
  if (way.includes('late')) await new Promise(resolve => setTimeout(resolve, 25_000));
  return way.startsWith('refused') ? bad() : good();
}

const reply = (status: number, body?: object) =>
  new Response(body && JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });

const stored = new Map<string, string>();
const auth = () => PBStore.getState().auth;
const storedId = () => JSON.parse(stored.get(KEY) ?? 'null')?.user.id as string | undefined;
let ways = { verify: 'well' as Way, row: 'well' as Way, logout: 'well' as Way };

async function serve(address: string, init?: RequestInit) {
  const { verify, logout } = ways;
  if (address.includes('/logout')) {
    return answer(
      logout,
      () => reply(204),
      () => reply(429, { error_code: 'over_request_rate_limit', msg: 'Slow down' }),
    );
  }
  const { token } = JSON.parse(String(init?.body)) as { token: string };
  // Only the first sign-in receives the responses of the test.
  return answer(
    token === 'ben' ? verify : 'well',
    () => reply(200, sessionOf(token)),
    () => reply(403, { error_code: 'otp_expired', msg: 'Token has expired or is invalid' }),
  );
}

/** Signs in with the user's ID as the one-time code, and resolves to the result. */
function signIn(id: string, row: Way = 'well') {
  const check = () =>
    answer(
      row,
      () => id,
      () => {
        throw new Error('No such account');
      },
    );
  return Auth.verifyEmailOtp({ email: `${id}@mail.example`, token: id }, check).then(
    // After a successful sign-in, the user must be the new one.
    () => (auth().user?.id === id ? 'in' : 'told so falsely'),
    (error: Error) => error.message,
  );
}

async function start(id?: string) {
  stored.clear();
  if (id) stored.set(KEY, JSON.stringify(sessionOf(id)));
  PBStore.dispatch(PBRedux.Actions.Auth.reset());
  Auth.init({ supabaseUrl: 'https://auth.example', supabaseAnonKey: 'key', signupEnabled: false });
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
  ways = { verify: 'well', row: 'well', logout: 'well' };
});

afterEach(() => {
  Auth.cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const plays = WAYS.flatMap(verify => WAYS.map(row => ({ verify, row })));

test.each(plays)(
  'keeps the previous user unless signing in succeeds (code: $verify, account: $row)',
  async ({ verify, row }) => {
    for (const before of [undefined, 'ann']) {
      await start(before);
      ways = { verify, row, logout: verify };
      // In the app, the request for the account has a timeout, so it is never pending forever.
      const outcome = signIn('ben', row === 'never' ? 'offline' : row);
      await vi.advanceTimersByTimeAsync(70_000);
      const isIn = (await outcome) === 'in';
      expect(isIn).toBe([verify, row].every(way => way === 'well' || way === 'late'));
      expect(storedId()).toBe(isIn ? 'ben' : before);
      expect(auth().user?.id).toBe(isIn ? 'ben' : before);
    }
  },
);

test.each(plays)(
  'only the latest of two sign-ins takes effect (responses to the first: $verify, $row)',
  async ({ verify, row }) => {
    await start('ann');
    ways = { verify, row, logout: 'never' };
    const first = signIn('ben', row);
    await vi.advanceTimersByTimeAsync(1_000);
    const second = signIn('cleo');
    await vi.advanceTimersByTimeAsync(70_000);
    expect(await second).toBe('in');
    expect([storedId(), auth().user?.id, auth().status]).toEqual(['cleo', 'cleo', 'authenticated']);
    if (verify !== 'never' && row !== 'never') expect(await first).not.toBe('told so falsely');
  },
);

test.each(WAYS)('signing out takes at most five seconds (response: %s)', async logout => {
  await start('ann');
  ways.logout = logout;
  const outcome = Auth.signOut().then(
    () => 'out',
    () => 'refused',
  );
  await vi.advanceTimersByTimeAsync(5_000);
  const isOut = (await outcome) === 'out';
  expect(isOut).toBe(logout !== 'refused');
  expect([storedId(), auth().user?.id]).toEqual(isOut ? [undefined, undefined] : ['ann', 'ann']);

  expect(await signIn('cleo')).toBe('in');
  await vi.advanceTimersByTimeAsync(70_000);
  expect([storedId(), auth().user?.id]).toEqual(['cleo', 'cleo']);
});

test('a late response does not sign the user in again after signing out', async () => {
  await start('ann');
  ways.verify = 'late';
  const outcome = signIn('ben');
  await vi.advanceTimersByTimeAsync(1_000);
  await Auth.signOut();
  await vi.advanceTimersByTimeAsync(70_000);
  expect(await outcome).toBe('cancelled');
  expect([storedId(), auth().user]).toEqual([undefined, null]);
});

test('a session that can’t be refreshed does not block signing in', async () => {
  await start('ann');
  vi.stubGlobal('fetch', (address: string, init?: RequestInit) =>
    address.includes('refresh_token') ? new Promise(() => {}) : serve(address, init),
  );
  const expired = { ...sessionOf('ann'), expires_at: 1 };
  stored.set(KEY, JSON.stringify(expired));
  const session = expect(Auth.getSession()).rejects.toThrow('Network request failed');
  await vi.advanceTimersByTimeAsync(5_000);
  await session;
  expect(auth().user?.id).toBe('ann');
  expect(await signIn('cleo')).toBe('in');
  await vi.advanceTimersByTimeAsync(70_000);
  expect([storedId(), auth().user?.id]).toEqual(['cleo', 'cleo']);
});
