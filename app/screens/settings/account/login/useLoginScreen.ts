/*
 * Holds the state of the login screen and starts the sign-in, either by requesting an email code
 * or through Google or Apple. These actions share one useAuthRequests, so a second one is ignored
 * while the first is running. The source from the route decides where a successful sign-in leads:
 * back to the settings or on to the onboarding.
 */
import { use, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type TextInput } from 'react-native';
import { Auth } from '@/framework/auth/Auth';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { ToastContext, ToastMode } from '@/app/ui/toasts';
import { signInToWebAccount, type SignIn } from '../signInToWebAccount';
import { requestCode } from '../requestCode';
import { useAuthRequests } from '../useAuthRequests';

const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export function useLoginScreen({ navigation, route }: ScreenProps<typeof NavigatorScreens.Login>) {
  const { t } = useTranslation();
  const { toast } = use(ToastContext);
  const [email, setEmail] = useState('');
  const [isInputFocused, setFocused] = useState(false);
  const [isEmailInputRedBorder, setRedBorder] = useState(false);
  const inputRef = useRef<TextInput>(null);
  const { request, requestInProgress } = useAuthRequests({
    navigation,
    ErrorIcon: Icons.px20.Exclamationmark,
  });
  const source = route.params?.source;
  const isEmailEnteredCorrectly = EMAIL_PATTERN.test(email);

  useEffect(() => AnalyticsEvents.Auth.opened('login'), []);

  // Trims on each change, because a pasted or autofilled space would make the pattern fail.
  // Editing also removes the red border until the next attempt.
  function onEmailChange(text: string) {
    setEmail(text.trim());
    setRedBorder(false);
  }

  function onEmailFocus() {
    setFocused(true);
    setRedBorder(false);
  }

  function onEmailClear() {
    onEmailChange('');
    inputRef.current?.focus();
  }

  function showInvalidEmail() {
    setRedBorder(true);
    const Icon = Icons.px24.ExclamationMarkCircle;
    toast({ message: t('auth.validEmail'), Icon, mode: ToastMode.error });
  }

  // The keyboard's done key can call this with an invalid address, so the check is repeated here.
  function sendOTP() {
    Keyboard.dismiss();
    if (!isEmailEnteredCorrectly) return showInvalidEmail();
    const address = email.toLowerCase();
    void request('otp', async () => {
      // If a code was sent too recently, this is the number of seconds to wait. The code screen
      // opens anyway, so that the user can enter the earlier code.
      const resendIn = await requestCode(address);
      return () =>
        navigation.navigate(NavigatorScreens.EnterOTP, { email: address, source, resendIn });
    });
  }

  function openSocialAuth(method: 'google' | 'apple', signIn: SignIn) {
    void request('profile', async () => {
      // The login event is sent as soon as the provider returns a session, before the web account
      // is loaded.
      const initialData = await signInToWebAccount(
        validateSession =>
          signIn(session => {
            AnalyticsEvents.Auth.login(method);
            return validateSession(session);
          }),
        source,
      );
      // Only the login screen is open here, so one step back is enough. Replacing it keeps the
      // back gesture from returning to the login during onboarding.
      return () => {
        if (source === 'settings') navigation.goBack();
        else navigation.replace(NavigatorScreens.OnboardingMini, { initialData });
      };
    });
  }

  return {
    email,
    isInputFocused,
    requestInProgress,
    isEmailInputRedBorder,
    isEmailEnteredCorrectly,
    inputRef,
    onEmailChange,
    onEmailClear,
    onEmailFocus,
    onEmailBlur: () => setFocused(false),
    sendOTP,
    openGoogleAuth: () => openSocialAuth('google', Auth.signInWithGoogle),
    openAppleAuth: () => openSocialAuth('apple', Auth.signInWithApple),
  };
}
