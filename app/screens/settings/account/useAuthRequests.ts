import { use, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SignInCancelledError } from '@/platform/signIn/socialSignIn.types';
import { type IconComponent } from '@/app/ui/icons';
import { ToastContext, ToastMode } from '@/app/ui/toasts';
import {
  type AuthStage,
  getAuthErrorTextKey,
  getAuthFlowErrorKind,
  notifyUnexpectedAuthError,
} from './authFlowErrors';

interface AuthRequestsOptions {
  navigation: { isFocused: () => boolean };
  ErrorIcon: IconComponent;
}

/**
 * Runs one request at a time, then the callback that it returns. The callback and error messages
 * are skipped if the user has left the screen.
 */
export function useAuthRequests({ navigation, ErrorIcon }: AuthRequestsOptions) {
  const { t } = useTranslation();
  const { toast } = use(ToastContext);
  const [requestInProgress, setInProgress] = useState(false);
  // A ref, because a second press can arrive before the next render.
  const isBusy = useRef(false);

  function showError(error: unknown, stage: AuthStage) {
    // Generic errors after entering a code come from loading the profile.
    const context = `Auth ${stage === 'verify' ? 'profile' : stage} failed`;
    if (getAuthFlowErrorKind(error, stage) === 'generic') notifyUnexpectedAuthError(error, context);
    if (!navigation.isFocused()) return;
    const message = t(getAuthErrorTextKey(error, stage));
    toast({ message, Icon: ErrorIcon, mode: ToastMode.error });
  }

  async function request(stage: AuthStage, sendRequest: () => Promise<() => void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setInProgress(true);
    try {
      const onSuccess = await sendRequest();
      if (navigation.isFocused()) onSuccess();
    } catch (error) {
      if (!(error instanceof SignInCancelledError)) showError(error, stage);
    } finally {
      isBusy.current = false;
      setInProgress(false);
    }
  }

  return { request, requestInProgress };
}
