/*
 * Lays out the screen where the user enters the code sent by email. State and actions come from
 * useEnterOTPScreen; this component only maps them to the title, the code input and the two
 * buttons. The resend button is built once and placed according to the text size, either next to
 * the confirm button or below the input.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton, PressableScale } from '@/app/ui/buttons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { SignInLayout } from '../SignInLayout';
import { CodeInput } from './CodeInput';
import { CODE_LENGTH, useEnterOTPScreen } from './useEnterOTPScreen';

export function EnterOTP(props: ScreenProps<typeof NavigatorScreens.EnterOTP>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const screen = useEnterOTPScreen(props);
  // The two flags are separate: the countdown decides when a new code may be requested, while a
  // running request blocks both buttons for its duration.
  const { isResendAvailable, requestInProgress, resendTimer } = screen;

  const isLargeText = useIsLargeText();

  // While the countdown runs, the button is disabled and shows the seconds left. A running request
  // disables it too, but keeps the text and colour, so the label doesn't flicker during a short
  // request.
  const resend = (
    <PressableScale
      disabled={!isResendAvailable || requestInProgress}
      onPress={screen.resendCode}
      style={styles.resend}
    >
      <Text
        style={[
          styles.resendText,
          { color: isResendAvailable ? colors.text : colors.textSecondary },
        ]}
      >
        {isResendAvailable
          ? t('auth.resendCode')
          : t('auth.codeAvailableIn', { seconds: resendTimer })}
      </Text>
    </PressableScale>
  );

  // Entering the last digit already verifies the code. The confirm button is still needed to send
  // the same code again after a failure, because onCodeChange ignores text that hasn't changed.
  const buttons = (
    <View style={styles.buttons}>
      {!isLargeText && resend}
      <ActionButton
        title={t('auth.confirm')}
        disabled={!screen.isConfirmAvailable}
        isLoading={requestInProgress}
        onPress={screen.verifyCode}
      />
    </View>
  );

  return (
    <SignInLayout button={buttons}>
      <View style={styles.header}>
        <AutoSizeText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t('auth.codeTitle')}
        </AutoSizeText>
        <Text style={[styles.description, { color: colors.textSecondary }]}>
          {t('auth.codeDescription')}
          {'\n'}
          <AutoSizeText charWidth={0.62} style={[styles.description, { color: colors.text }]}>
            {screen.email}
          </AutoSizeText>
        </Text>
      </View>
      <CodeInput
        value={screen.code}
        inputRef={screen.inputRef}
        length={CODE_LENGTH}
        isFocused={screen.isInputFocused}
        onChangeText={screen.onCodeChange}
        onFocus={screen.onCodeFocus}
        onBlur={screen.onCodeBlur}
      />
      {/* Large text leaves space for only one button above the keyboard. */}
      {isLargeText && resend}
    </SignInLayout>
  );
}

/**
 * The resend button has no background or padding, so minHeight keeps its touch area at least 44
 * high.
 */
const styles = StyleSheet.create({
  header: { gap: 8, marginTop: 16, marginBottom: 32 },
  title: { ...Typography.Title28Semibold, textAlign: 'center' },
  description: { ...Typography.Body17Regular, textAlign: 'center' },
  buttons: { gap: 8 },
  resend: { minHeight: 44, justifyContent: 'center' },
  resendText: { ...Typography.Subheadline15Medium, textAlign: 'center' },
});
