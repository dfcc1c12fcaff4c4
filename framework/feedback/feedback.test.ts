/*
 * Runs the feedback calls against the real store, with review and link calls replaced by spies,
 * and checks both the reported result and the saved state. Each test starts from a reset state,
 * since the saved flags decide which review path is taken.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { alertQueue } from '@/platform/alerts/alertQueue';
import { feedbackClient } from '@/platform/feedback/feedback';
import * as links from '@/platform/launch/links';
import { FeedbackUtils } from './FeedbackUtils';

const rate = () => new Promise<boolean>(resolve => FeedbackUtils.openReviewRate(resolve));

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  setSharedValues({ APP_NAME: 'trivelon', INSTALL_ID: 'abc', store: PBStore });
  PBStore.dispatch(PBRedux.Actions.Feedback.reset());
});

test("shows the store's dialog once on Android, and then the store's page", async () => {
  const dialog = vi.spyOn(feedbackClient, 'requestReview').mockResolvedValue(true);
  const page = vi.spyOn(feedbackClient, 'openReviewPage').mockResolvedValue(false);

  expect(await rate()).toBe(true);
  // The first rating saved the Android flag, so this one skips the dialog and returns the page's
  // false.
  expect(await rate()).toBe(false);
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(page).toHaveBeenCalledTimes(1);
  expect(PBStore.getState().feedback.feedbackHasBeenSent).toBe(true);
});

test('calls back with false if the store’s page fails to open', async () => {
  vi.spyOn(feedbackClient, 'requestReview').mockRejectedValue(new Error('none'));
  vi.spyOn(feedbackClient, 'openReviewPage').mockRejectedValue(new Error('no store'));
  expect(await rate()).toBe(false);
  // The page's rejection skips saving, so a failed attempt doesn't count as feedback.
  expect(PBStore.getState().feedback.feedbackHasBeenSent).toBe(false);
});

test('offers webmail with the same text if there is no mail app', async () => {
  const open = vi.spyOn(links, 'openLink').mockResolvedValue();
  await FeedbackUtils.openReviewMail({ explanatoryText: 'What & why?' });

  const alert = alertQueue.getAll().at(-1)!;
  // The first button is cancel, the second opens the webmail.
  alertQueue.press(alert, alert.buttons[1]!);
  await vi.waitFor(() => expect(open).toHaveBeenCalled());
  // Parsing the link decodes it, so an unencoded '&' would cut the body short here.
  const { searchParams } = new URL(open.mock.calls[0]![0]);
  expect(searchParams.get('su')).toBe('[trivelon android] Feedback');
  expect(searchParams.get('body')).toMatch(/InstallID: abc\n\nWhat & why\?\n-{18}$/);
});
