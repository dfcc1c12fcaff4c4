import { type PushClient } from './push.types';

/** Push messages only reach phones. */
export const pushClient: PushClient = {
  start() {},
  login() {},
  giveConsent() {},
  optIn() {},
  optOut() {},
  getUserId: async () => null,
  addTag() {},
  onUserChange: () => () => {},
};
