import { AppState } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { Auth } from './Auth';

const KEY = 'trivelon-auth-token';

/** How the service answers a request: at once or late, well or not, or never. */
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
  // Only the first sign-in goes as the test says.
  return answer(
    token === 'ben' ? verify : 'well',
    () => reply(200, sessionOf(token)),
    () => reply(403, { error_code: 'otp_expired', msg: 'Token has expired or is invalid' }),
  );
}

/** Signs in with a code that is the person's own name, and says what came of it. */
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
    // Whoever is told that they are in really is.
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
  'the service answers the code $verify and the account $row: whoever isn’t in stays who they were',
  async ({ verify, row }) => {
    for (const before of [undefined, 'ann']) {
      await start(before);
      ways = { verify, row, logout: verify };
      // The row is asked for as the app does, which waits no longer than for anything else.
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
  'of two sign-ins the one begun last counts, though the first is answered $verify and $row',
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

test.each(WAYS)('a sign-out that is answered %s ends within five seconds', async logout => {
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

test('who signs out isn’t signed in again by an answer that comes late', async () => {
  await start('ann');
  ways.verify = 'late';
  const outcome = signIn('ben');
  await vi.advanceTimersByTimeAsync(1_000);
  await Auth.signOut();
  await vi.advanceTimersByTimeAsync(70_000);
  expect(await outcome).toBe('cancelled');
  expect([storedId(), auth().user]).toEqual([undefined, null]);
});

test('a session that can’t be renewed holds up nobody', async () => {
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
