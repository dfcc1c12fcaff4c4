import { type PushClient } from './push.types';

/** Push notifications are only supported on phones. */
export const pushClient: PushClient = {
  start() {},
  login() {},
  logout() {},
  giveConsent() {},
  optIn() {},
  optOut() {},
  getUserId: async () => null,
  addTag() {},
  onUserChange: () => () => {},
};
