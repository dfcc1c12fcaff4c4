import { beforeEach, expect, test, vi } from 'vitest';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { alertQueue } from '@/platform/alerts/alertQueue';
import { feedbackFacilities } from '@/platform/feedback/feedback';
import * as links from '@/platform/launch/links';
import { FeedbackUtils } from './FeedbackUtils';

const rate = () => new Promise<boolean>(resolve => FeedbackUtils.openReviewRate(resolve));

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  setSharedValues({ APP_NAME: 'trivelon', INSTALL_ID: 'abc', store: PBStore });
  PBStore.dispatch(PBRedux.Actions.Feedback.reset());
});

test("the store's dialog comes once on Android, then its page", async () => {
  const dialog = vi.spyOn(feedbackFacilities, 'requestReview').mockResolvedValue(true);
  const page = vi.spyOn(feedbackFacilities, 'openReviewPage').mockResolvedValue(false);

  expect(await rate()).toBe(true);
  expect(await rate()).toBe(false);
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(page).toHaveBeenCalledTimes(1);
  expect(PBStore.getState().feedback.feedbackHasBeenSent).toBe(true);
});

test('whoever waits hears of a store page that fails to open', async () => {
  vi.spyOn(feedbackFacilities, 'requestReview').mockRejectedValue(new Error('none'));
  vi.spyOn(feedbackFacilities, 'openReviewPage').mockRejectedValue(new Error('no store'));
  expect(await rate()).toBe(false);
  expect(PBStore.getState().feedback.feedbackHasBeenSent).toBe(false);
});

test('without a mail app the same mail is offered on a web page', async () => {
  const open = vi.spyOn(links, 'openLink').mockResolvedValue();
  await FeedbackUtils.openReviewMail({ explanatoryText: 'What & why?' });

  const alert = alertQueue.getAll().at(-1)!;
  alertQueue.press(alert, alert.buttons[1]!);
  await vi.waitFor(() => expect(open).toHaveBeenCalled());
  const { searchParams } = new URL(open.mock.calls[0]![0]);
  expect(searchParams.get('su')).toBe('[trivelon android] Feedback');
  expect(searchParams.get('body')).toMatch(/InstallID: abc\n\nWhat & why\?\n-{18}$/);
});
