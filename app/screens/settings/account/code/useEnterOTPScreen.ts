/*
 * Holds the state of the code screen and runs its two requests, verifying the code and sending a
 * new one. Both go through the same useAuthRequests, so they can't overlap. Each request returns a
 * callback with the navigation or state changes for success, while failures are thrown for
 * useAuthRequests to report. The countdown limits how soon another code can be requested.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { Auth } from '@/framework/auth/Auth';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { drafts } from '@/app/state/drafts';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { signInToWebAccount } from '../signInToWebAccount';
import { requestCode } from '../requestCode';
import { useAuthRequests } from '../useAuthRequests';
import { useCountdown } from './useCountdown';

export const CODE_LENGTH = 6;
const RESEND_DELAY_SECONDS = 60;

const { opened, otpVerify, login } = AnalyticsEvents.Auth;

export function useEnterOTPScreen({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.EnterOTP>) {
  // The login screen passes resendIn only if it was too early for a new code. With 42 the
  // countdown starts at 42, and without it at 60.
  const { email, source, resendIn = RESEND_DELAY_SECONDS } = route.params;
  const [code, setCode] = useState('');
  const inputRef = useRef<TextInput>(null);
  const [isInputFocused, setFocused] = useState(false);
  const { secondsLeft, restart } = useCountdown(resendIn);
  const { request, requestInProgress } = useAuthRequests({
    navigation,
    ErrorIcon: Icons.px24.ExclamationMarkCircle,
  });

  // The phone may close the app while the user reads the email. The draft reopens this screen.
  useEffect(() => {
    drafts.save('signIn', route.params);
    // Leaving the screen clears the draft. If the system ends the app, this cleanup doesn't run
    // and the draft remains.
    return () => drafts.save('signIn', undefined);
  }, [route.params]);

  useEffect(() => {
    opened('otp');
    const subscription = Keyboard.addListener('keyboardDidHide', () => setFocused(false));
    return () => subscription.remove();
  }, []);

  // Takes the token as an argument, because right after setCode the code variable still has the
  // value from the last render.
  function verify(token: string) {
    if (token.length !== CODE_LENGTH) return;
    void request('verify', async () => {
      Keyboard.dismiss();
      otpVerify('start');
      try {
        const initialData = await signInToWebAccount(
          validateSession => Auth.verifyEmailOtp({ email, token }, validateSession),
          source,
        );
        otpVerify('success');
        login('email');
        return () => {
          // Also closes the login screen.
          if (source === 'settings') navigation.pop(2);
          else navigation.replace(NavigatorScreens.OnboardingMini, { initialData });
        };
      } catch (error) {
        // The keyboard was dismissed above, so the focus returns to the input for a correction.
        // Rethrowing lets useAuthRequests show the message.
        otpVerify('failed');
        inputRef.current?.focus();
        throw error;
      }
    });
  }

  function onCodeChange(text: string) {
    setCode(text);
    if (text !== code) verify(text);
  }

  function resendCode() {
    void request('otp', async () => {
      // A number means that no new code was sent, so the entered digits stay and only the
      // countdown changes. After a successful request they belong to the old code and are cleared.
      const seconds = await requestCode(email);
      if (seconds !== undefined) return () => restart(seconds);
      return () => {
        setCode('');
        restart(RESEND_DELAY_SECONDS);
        inputRef.current?.focus();
      };
    });
  }

  return {
    email,
    code,
    inputRef,
    isInputFocused,
    requestInProgress,
    resendTimer: secondsLeft,
    isConfirmAvailable: code.length === CODE_LENGTH,
    isResendAvailable: secondsLeft === 0,
    onCodeChange,
    onCodeFocus: () => setFocused(true),
    onCodeBlur: () => setFocused(false),
    verifyCode: () => verify(code),
    resendCode,
  };
}
