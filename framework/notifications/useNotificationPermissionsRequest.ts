/*
 * Ties the permission request to a flag in the store. The flag is set in finally, so a refusal or
 * an error also counts as asked, and the effect's next run, caused by the changed flag, returns
 * early.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PBRedux } from '@/framework/redux/PBRedux';
import { Notifications } from './Notifications';
import { checkPermissionsAndRequestIfNeeded } from './permission';

const { Actions, Selectors } = PBRedux;

/** Requests the permission once, and enables reminders if it is granted. */
export function useNotificationPermissionsRequest(): void {
  const dispatch = useDispatch();
  const { isPermissionsWereRequested } = useSelector(Selectors.Notifications.getState);

  useEffect(() => {
    if (isPermissionsWereRequested) return;
    checkPermissionsAndRequestIfNeeded(false)
      .then(() => Notifications.toggle(true))
      .catch(() => {})
      .finally(() => dispatch(Actions.Notifications.update({ isPermissionsWereRequested: true })));
  }, [dispatch, isPermissionsWereRequested]);
}
