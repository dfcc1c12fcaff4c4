import { useEffect } from 'react';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PushService } from '@/framework/push/PushService';
import { reportError } from '@/platform/errors/errors';

/** Subscribes this install to push notifications with its ID, unless reminders are turned off. */
export function usePushSubscription(): void {
  const uuid = useAppSelector(state => Selectors.UserProperties.getState(state).uuid);
  const isEnabled = useAppSelector(state => Selectors.Notifications.getState(state).isEnabled);

  useEffect(() => {
    if (isEnabled) PushService.createSubscription(uuid).catch(error => reportError(error));
    else PushService.endSubscription();
  }, [isEnabled, uuid]);

  useEffect(
    () =>
      PushService.onUserChange(externalId => {
        // Push users without an external ID are anonymous.
        if (!externalId) PushService.login(uuid);
      }),
    [uuid],
  );

  // The caller unmounts only when all data is deleted.
  useEffect(() => () => PushService.logout(), []);
}
