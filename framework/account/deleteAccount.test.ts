import { beforeEach, expect, test, vi } from 'vitest';
import { Auth } from '@/framework/auth/Auth';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { alertQueue } from '@/platform/alerts/alertQueue';
import { type Session } from '@/platform/signIn/authClient';
import { reportError } from '@/platform/errors/errors';
import { DeleteAccountUtils } from './DeleteAccountUtils';

vi.mock(import('@/framework/i18n/i18n'), async load => {
  const { i18n } = await load();
  return { i18n: { ...i18n, t: ((key: string) => key) as typeof i18n.t } };
});
vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));

const { Auth: AuthActions, Feedback } = PBRedux.Actions;
const user = { id: 'ann' } as Session['user'];
const session = { access_token: 'secret', user } as Session;
const request = vi.fn<typeof fetch>();

const isCleared = () => PBStore.getState().feedback.launchingCount === 0;

const deleteAccount = () =>
  DeleteAccountUtils.deleteAccountAndLocalData('https://api.example/account/delete', 'api key');

async function confirmFirstAlert() {
  const [alert] = alertQueue.getAll();
  alertQueue.press(alert!, alert!.buttons[0]!);
  await new Promise(resolve => setTimeout(resolve, 10));
}

function confirmDeletion() {
  deleteAccount();
  return confirmFirstAlert();
}

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('fetch', request);
  request.mockReset().mockResolvedValue(new Response(null, { status: 204 }));
  vi.spyOn(Auth, 'getSession').mockResolvedValue(session);
  vi.spyOn(Auth, 'signOut').mockResolvedValue();
  vi.spyOn(Auth, 'signOutOnDevice').mockResolvedValue();
  vi.spyOn(Auth, 'getAccountState').mockResolvedValue('exists');
  for (const alert of alertQueue.getAll()) alertQueue.press(alert, { text: 'closed' });

  setSharedValues({ store: PBStore });
  PBStore.dispatch(Feedback.update({ launchingCount: 3 }));
  PBStore.dispatch(AuthActions.update({ user: { id: 'ann' } as never }));
});

test('signs out and deletes the local data after confirmation', async () => {
  await confirmDeletion();
  expect(request.mock.calls[0]).toEqual([
    'https://api.example/account/delete',
    { method: 'DELETE', headers: { 'x-api-key': 'api key', Authorization: 'Bearer secret' } },
  ]);
  expect(Auth.signOut).toHaveBeenCalled();
  expect(isCleared()).toBe(true);
  expect(alertQueue.getAll()).toEqual([]);
});

test('deletes the local data of a deleted account even if signing out fails', async () => {
  vi.mocked(Auth.signOut).mockRejectedValue(new Error('500'));
  await confirmDeletion();
  expect(Auth.signOutOnDevice).toHaveBeenCalled();
  expect(isCleared()).toBe(true);
});

test.each([
  ['a reason', new Response('{"error":"Locked"}', { status: 500 }), 'Locked'],
  ['no reason', new Response('<p>', { status: 502 }), /failed with status 502$/],
])('a rejection with %s keeps all data', async (_, response, message) => {
  request.mockResolvedValue(response);
  await confirmDeletion();
  expect(String(vi.mocked(reportError).mock.lastCall?.[0])).toMatch(message);
  expect(alertQueue.getAll()).toHaveLength(1);
  expect(isCleared()).toBe(false);
});

const signOut = async () => void PBStore.dispatch(AuthActions.setSignedOut());

test.each([
  ['can’t be read', () => Promise.reject(new Error('offline')), 'errorTitle'],
  ['has expired, which reading it reveals', () => signOut().then(() => null), 'signedOutTitle'],
  [
    'has expired, which only the request reveals',
    () => {
      request.mockResolvedValue(new Response(null, { status: 401 }));
      vi.mocked(Auth.getAccountState).mockResolvedValue('signedOut');
      vi.mocked(Auth.signOutOnDevice).mockImplementation(signOut);
      return Promise.resolve(session);
    },
    'signedOutTitle',
  ],
])('shows an alert and keeps all data if the session %s', async (_, getSession, title) => {
  vi.mocked(Auth.getSession).mockImplementation(getSession);
  await confirmDeletion();
  expect(alertQueue.getAll().map(alert => alert.title)).toEqual([`deleteAccount.${title}`]);
  expect(isCleared()).toBe(false);
});

test('deletes the local data if the request fails but the account no longer exists', async () => {
  request.mockRejectedValue(new TypeError('Failed to fetch'));
  vi.mocked(Auth.getAccountState).mockResolvedValue('deleted');
  await confirmDeletion();
  expect(isCleared()).toBe(true);
});

test('deletes only once if confirmed twice, and keeps data that was entered afterwards', async () => {
  let respond = (_: Response) => {};
  request.mockReturnValue(new Promise(resolve => (respond = resolve)));
  deleteAccount();
  deleteAccount();
  await confirmFirstAlert();
  await confirmFirstAlert();
  expect(request).toHaveBeenCalledTimes(1);

  deleteAccount();
  respond(new Response(null, { status: 204 }));
  await vi.waitFor(() => expect(isCleared()).toBe(true));
  PBStore.dispatch(Feedback.update({ launchingCount: 3 }));
  await confirmFirstAlert();
  expect(isCleared()).toBe(false);
});

test('shows an alert if the request times out', async () => {
  vi.useFakeTimers();
  request.mockReturnValue(new Promise(() => {}));
  deleteAccount();
  const [alert] = alertQueue.getAll();
  alertQueue.press(alert!, alert!.buttons[0]!);
  await vi.advanceTimersByTimeAsync(40_000);
  vi.useRealTimers();
  expect(alertQueue.getAll()).toHaveLength(1);
  expect(isCleared()).toBe(false);
});

test('deletes only the local data if the user is signed out, and nothing otherwise', async () => {
  DeleteAccountUtils.deleteLocalData();
  await confirmFirstAlert();
  expect(alertQueue.getAll()).toHaveLength(1);
  expect(isCleared()).toBe(false);

  alertQueue.press(alertQueue.getAll()[0]!, { text: 'closed' });
  PBStore.dispatch(AuthActions.reset());
  DeleteAccountUtils.deleteLocalData();
  await confirmFirstAlert();
  expect(isCleared()).toBe(true);
});

test('deletes nothing if the user has signed out before confirming the account’s deletion', async () => {
  await signOut();
  await confirmDeletion();
  expect(request).not.toHaveBeenCalled();
  expect(isCleared()).toBe(false);
});
