import { beforeEach, expect, it, vi } from 'vitest';
import { alertQueue } from '@/platform/alerts/alertQueue';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { globalToast } from '@/app/ui/toasts/ToastContext';
import { handleInstallLink } from './installLink';

const exchange = vi.hoisted(() => vi.fn<(token: string) => Promise<object>>());

vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('@/app/ui/navigation/navigationRef', () => ({ navigationRef: {} }));
vi.mock('@/app/screens/settings/account/Web2AppApi', async original => ({
  ...(await original<object>()),
  exchangeWeb2AppInstallToken: exchange,
}));

const toast = vi.spyOn(globalToast, 'showError');
const openInstallLink = (token: string) =>
  handleInstallLink(new URLSearchParams({ token }), 'linking');
const signIn = () => store.dispatch(Actions.Auth.update({ user: { id: 'ann' } as never }));

async function pressAlertButton(button: number) {
  await vi.waitFor(() => expect(alertQueue.getAll()).toHaveLength(1));
  const [alert] = alertQueue.getAll();
  alertQueue.press(alert!, alert!.buttons[button]!);
}

beforeEach(() => {
  store.dispatch(Actions.Root.update('app' as never));
  store.dispatch(Actions.Auth.reset());
  exchange.mockReset().mockResolvedValue({ web2waveUserId: 'funnel' });
  toast.mockClear();
});

it('uses a token once, even after all data was cleared, and stores only its hash', async () => {
  await Promise.all([openInstallLink('once'), openInstallLink('once')]);
  store.dispatch(Actions.Global.clearAllData());
  await openInstallLink('once');
  expect(exchange).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(Selectors.UserProperties.getState(store.getState()))).not.toContain('once');
});

it('asks signed-in users to confirm before the token is used, once for two taps', async () => {
  signIn();
  const declined = Promise.all([openInstallLink('asked'), openInstallLink('asked')]);
  await pressAlertButton(0);
  await declined;
  expect(exchange).not.toHaveBeenCalled();

  const accepted = openInstallLink('asked');
  await pressAlertButton(1);
  await accepted;
  expect(exchange).toHaveBeenCalledTimes(1);
});

it.each([
  ['and doesn’t retry a rejected token', 'Install token was used', 1],
  ['and retries after a network error', 'Failed to fetch', 2],
])('shows an error %s', async (_, message, attempts) => {
  exchange.mockRejectedValue(new Error(message));
  await openInstallLink(message);
  await openInstallLink(message);
  expect(exchange).toHaveBeenCalledTimes(attempts);
  expect(toast).toHaveBeenCalledTimes(attempts);
});
