/*
 * Draws the account rows of the settings, which depend on whether the store has a user: profile
 * and sign-out with one, sign-in without one if it is available, and deletion in both cases.
 * Sign-out runs here: it asks for confirmation, checks the state again, calls Auth and shows a
 * toast on failure. Deletion is handed over to DeleteAccountUtils, and its progress comes back
 * through a subscription. While either operation runs, the row of the other is disabled.
 */
import { useNavigation } from '@react-navigation/native';
import { use, useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { DeleteAccountUtils } from '@/framework/account/DeleteAccountUtils';
import { Auth } from '@/framework/auth/Auth';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { settings } from '@/platform/settings';
import { Selectors } from '@/app/state/redux';
import { store, useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { ToastContext, ToastMode } from '@/app/ui/toasts';
import { confirmSignOut, isSignInAvailable } from '../account';
import { CustomRowButton } from '../rows/CustomRowButton';
import { RowGroup } from '../rows/RowGroup';

const { DOVU_API_BASE_URL, KERNO_API_KEY } = settings;

export function AccountRows({ onTitlePress }: { onTitlePress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { toast } = use(ToastContext);
  const navigation = useNavigation();
  const { user } = useAppSelector(Selectors.Auth.getState);
  const [isSigningOut, setSigningOut] = useState(false);
  // A ref rather than state, because it changes at once: two signOut calls started from the same
  // render would both still read isSigningOut as false.
  const isBusy = useRef(false);
  // The progress of the deletion is kept outside React, so the row also shows a deletion that was
  // already running when this component mounted.
  const isDeleting = useSyncExternalStore(
    DeleteAccountUtils.subscribe,
    DeleteAccountUtils.isRunning,
  );

  async function signOut() {
    if (!(await confirmSignOut())) return;
    // The account may have changed in another browser tab.
    if (Selectors.Auth.getState(store.getState()).user?.id !== user?.id) return;
    // A double press opens two dialogs: ignore the second confirmation.
    if (isBusy.current) return;
    isBusy.current = true;
    setSigningOut(true);
    try {
      await Auth.signOut();
      // Reached only after signOut has resolved. A rejection skips the logout event and leads to
      // the toast.
      AnalyticsEvents.Auth.logout();
    } catch {
      const Icon = Icons.px20.ExclamationmarkCircleFill;
      toast({ message: t('auth.signOutError'), Icon, mode: ToastMode.error });
    } finally {
      // Runs after success and failure alike, so the row stops loading and sign-out can be tried
      // again.
      isBusy.current = false;
      setSigningOut(false);
    }
  }

  function deleteAll() {
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.deleteAccount);
    // With no user there is no server account to name in a request, so just the local data is
    // deleted.
    if (!user) return DeleteAccountUtils.deleteLocalData({ isSignInAvailable });
    // The path is joined without a separator, so the base URL has to end with a slash.
    const url = `${DOVU_API_BASE_URL}account/delete`;
    DeleteAccountUtils.deleteAccountAndLocalData(url, KERNO_API_KEY);
  }

  return (
    <RowGroup title={t('settings.account')} onTitlePress={onTitlePress}>
      {user && (
        <CustomRowButton
          Icon={Icons.px24.Profile}
          title={t('settings.profile')}
          description={user.email ?? undefined}
          onPress={() => navigation.navigate(NavigatorScreens.Profile)}
        />
      )}
      {!user && isSignInAvailable && (
        <CustomRowButton
          Icon={Icons.px24.Profile}
          title={t('settings.signIn')}
          onPress={() => navigation.navigate(NavigatorScreens.Login, { source: 'settings' })}
        />
      )}
      {user && (
        <CustomRowButton
          Icon={Icons.px24.Signout}
          title={t('settings.signOut')}
          isLoading={isSigningOut}
          disabled={isDeleting}
          onPress={() => void signOut()}
        />
      )}
      <CustomRowButton
        Icon={Icons.px24.Trash}
        iconColor={colors.danger}
        titleColor={colors.textDanger}
        title={t('deleteAccount.title')}
        isLoading={isDeleting}
        disabled={isSigningOut}
        onPress={deleteAll}
      >
        {null}
      </CustomRowButton>
    </RowGroup>
  );
}
