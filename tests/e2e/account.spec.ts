import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { getRoute, openApp, openLink, openScreen } from './appDriver';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const openSettings = (page: Page) => openScreen(page, 'trivelon.settings');

/** The token `ada-link` is for the test account `ada+link@example.com`. Each works once. */
const openInstallLink = (page: Page, token: string) =>
  openLink(page, `web2app/install?install_token=${token}`);

/** Signs in with an install link, and opens the settings. */
async function openSignedIn(page: Page, token: string) {
  await openApp(page);
  await openInstallLink(page, token);
  await openSettings(page);
  await expect(button(page, /^Profile, /)).toBeVisible();
}

/** The browser logs failed requests as errors, which these tests cause on purpose. */
const ignoreFailedRequests = (errors: string[]) => {
  const otherErrors = errors.filter(error => !/Failed to (load resource|fetch)/.test(error));
  errors.length = 0;
  errors.push(...otherErrors);
};

test('signs in with a code, after a wrong code and an unknown address', async ({
  page,
  server,
  errors,
}) => {
  // Simulates a slow browser, in which new screens stay hidden for longer.
  await page.addInitScript(() => {
    const requestFrame = requestAnimationFrame;
    window.requestAnimationFrame = callback =>
      requestFrame(time => setTimeout(callback, 250, time));
  });
  await openApp(page);
  await openSettings(page);
  await button(page, 'Sign In').click();
  const email = page.getByRole('textbox', { name: 'Enter your email' });
  await email.fill('nobody@example.com');
  await button(page, 'Continue').click();
  await expect(page.getByText('User not found')).toBeVisible();

  await email.fill('ada+late@example.com');
  await button(page, 'Continue').click();
  const field = page.getByRole('textbox', { name: 'Enter the code' });
  await expect(field).toBeFocused();
  const usedCode = server.readCode('ada+late@example.com');
  await page.request.post('/auth/v1/verify', {
    data: { email: 'ada+late@example.com', token: usedCode, type: 'email' },
  });
  await field.fill(usedCode);
  await expect(page.getByText('Incorrect code')).toBeVisible();
  await page.goBack();

  await email.fill(' Ada+Code@example.com ');
  await button(page, 'Continue').click();
  await expect(field).toBeFocused();
  // A second request within a minute sends no new code, so the first one remains valid.
  await page.goBack();
  await button(page, 'Continue').click();
  await expect(page.getByText(/^Resend code in \d+s$/)).toBeVisible();
  // Simulates the phone closing the app while the user reads the email.
  await page.reload();

  const code = server.readCode('ada+code@example.com');
  await field.fill(code === '000000' ? '111111' : '000000');
  await expect(page.getByText('Incorrect code')).toBeVisible();
  await field.fill(`${code.slice(0, 3)} ${code.slice(3)}`);
  await expect(button(page, 'Profile, ada+code@example.com')).toBeVisible();
  ignoreFailedRequests(errors);
});

test('an install link asks a signed-in user to confirm, and works once', async ({
  page,
  errors,
}) => {
  await openSignedIn(page, 'ada-link');
  const question = page.getByText('Want to Sign Out?');
  await openInstallLink(page, 'ben-link');
  await button(page, 'Cancel').click();
  await expect(question).toBeHidden();
  await expect(button(page, 'Profile, ada+link@example.com')).toBeVisible();

  await openInstallLink(page, 'ben-link');
  await openInstallLink(page, 'ben-link');
  await page.getByRole('dialog').getByRole('button', { name: 'Sign Out' }).click();
  await expect(button(page, 'Profile, ben+link@example.com')).toBeVisible();
  await expect(question).toBeHidden();

  // Simulates that another device has already used this token.
  await page.request.post('/functions/v1/web2app-install-token-exchange', {
    data: { installToken: 'ada-spent' },
  });
  await openInstallLink(page, 'ada-spent');
  await page.getByRole('dialog').getByRole('button', { name: 'Sign Out' }).click();
  await expect(page.getByText('Something went wrong. Please try again later.')).toBeVisible();
  await expect(button(page, 'Profile, ben+link@example.com')).toBeVisible();
  ignoreFailedRequests(errors);
});

test('an install link replaces an unfinished questionnaire of another account', async ({
  page,
}) => {
  await page.goto('/');
  await expect(button(page, 'Sign In')).toBeVisible();
  await openInstallLink(page, 'dora-unfinished');
  await button(page, 'Next').click();
  await expect(page.getByText('What’s your main goal?')).toBeVisible();

  await openInstallLink(page, 'ada-next');
  await page.getByRole('dialog').getByRole('button', { name: 'Sign Out' }).click();
  await expect(page.getByText("Now let's finish your plan")).toBeVisible();
  await page.reload();
  await button(page, 'Next').click();
  // Unlike Dora, Ada has answered all questions.
  await expect(button(page, 'Allow Notifications')).toBeVisible();
});

test('signs out without a network', async ({ page, context, errors }) => {
  await openSignedIn(page, 'ada-out');
  await context.setOffline(true);
  await button(page, 'Sign Out').press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Sign Out' }).press('Enter');
  await expect(button(page, 'Sign In')).toBeFocused();
  errors.length = 0;
});

/** Presses "Delete account", then a button of the confirmation. */
async function confirmDeletion(page: Page, name: string) {
  await button(page, 'Delete account').click();
  await page.getByRole('dialog').getByRole('button', { name }).dblclick();
}

test('resets the app only after the account was deleted, even if the response was lost', async ({
  page,
  context,
  server,
  errors,
}) => {
  await openSignedIn(page, 'ada-gone');
  const requests: string[] = [];
  page.on('request', request => request.method() === 'DELETE' && requests.push(request.url()));
  const confirmError = () => page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await confirmDeletion(page, 'Cancel');

  await context.setOffline(true);
  await confirmDeletion(page, 'Delete account');
  // This alert can't be cancelled, but Chromium closes its dialog after a few presses.
  await expect(page.getByRole('dialog', { name: /^An error/ })).toBeFocused();
  for (let presses = 0; presses < 6; presses++) await page.keyboard.press('Escape');
  await expect(page.locator('dialog[open]')).toBeVisible();
  await confirmError();
  await context.setOffline(false);

  await server.mockRecognition({ answer: 'status500', times: 1 });
  await confirmDeletion(page, 'Delete account');
  await confirmError();
  await expect(button(page, 'Profile, ada+gone@example.com')).toBeVisible();
  expect(requests).toHaveLength(2);

  await server.mockRecognition({ answer: 'dropped', times: 1 });
  await confirmDeletion(page, 'Delete account');
  await expect.poll(() => getRoute(page)).toContain('onboarding');
  expect(await page.evaluate(() => localStorage.getItem('trivelon-auth-token'))).toBeNull();
  expect(requests).toHaveLength(3);
  errors.length = 0;
});

test('reports that the account wasn’t deleted if the session has expired', async ({
  page,
  errors,
}) => {
  await openSignedIn(page, 'ada-over');
  const token = await page.evaluate(() => {
    const session = localStorage.getItem('trivelon-auth-token') ?? '{}';
    return (JSON.parse(session) as { access_token?: string }).access_token;
  });
  await page.request.post('/auth/v1/logout?scope=global', {
    headers: { Authorization: `Bearer ${token}` },
  });
  await confirmDeletion(page, 'Delete account');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Your account wasn’t deleted');
  await dialog.getByRole('button', { name: 'OK' }).click();

  // Without a session, only local data can be deleted.
  await expect(button(page, 'Sign In')).toBeVisible();
  await button(page, 'Delete account').click();
  await expect(dialog).toContainText('If you have an account, it stays.');
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  ignoreFailedRequests(errors);
});
