/*
 * Builds the login screen from an email form, the social sign-in buttons the device supports and
 * the legal links. The state and the actions come from useLoginScreen. The email path continues on
 * the code screen, while the social buttons finish signing in from here. While a request runs, the
 * continue button shows a loading state and the social buttons are disabled.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { settings } from '@/platform/settings';
import { isAppleSignInAvailable } from '@/platform/signIn/appleSignIn';
import { isGoogleSignInAvailable } from '@/platform/signIn/googleSignIn';
import { Images } from '@/app/assets/images';
import { ActionButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { SignInLayout } from '../SignInLayout';
import { EmailInput } from './EmailInput';
import { SocialButton } from './SocialButton';
import { useLoginScreen } from './useLoginScreen';

/**
 * Starts as false, so the Apple button appears only after the asynchronous check has succeeded.
 * The Google check is a plain value and needs no state.
 */
function useIsAppleSignInAvailable() {
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    // A failed check leaves the value at false, which hides the button. The empty handler prevents
    // an unhandled rejection.
    isAppleSignInAvailable().then(setAvailable, () => {});
  }, []);
  return isAvailable;
}

/** Signs in users who created an account on the website. The app has no sign-up. */
export function Login(props: ScreenProps<typeof NavigatorScreens.Login>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isAppleAvailable = useIsAppleSignInAvailable();
  const login = useLoginScreen(props);
  const { requestInProgress } = login;
  // One element used on both sides of the divider. React elements are plain descriptions, so
  // rendering the same one twice creates two separate views.
  const line = <View style={[styles.line, { backgroundColor: colors.border }]} />;

  // The continue button is part of the content rather than the layout's button, because the social
  // buttons follow below it. It stays disabled until the address looks valid. The keyboard's done
  // key calls the same sendOTP without that limit, so this is how a user gets to see the message
  // about an invalid address. The divider needs at least one social button, otherwise it would
  // separate the form from nothing.
  return (
    <SignInLayout>
      <View style={styles.header}>
        <Image source={Images.brand.logo} style={styles.logo} />
        <AutoSizeText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t('auth.title')}
        </AutoSizeText>
        <Text style={[styles.description, { color: colors.textSecondary }]}>
          {t('auth.description')}
        </Text>
      </View>
      <View style={styles.methods}>
        <EmailInput
          value={login.email}
          inputRef={login.inputRef}
          isFocused={login.isInputFocused}
          hasError={login.isEmailInputRedBorder}
          onChangeText={login.onEmailChange}
          onClear={login.onEmailClear}
          onFocus={login.onEmailFocus}
          onBlur={login.onEmailBlur}
          onSubmitEditing={login.sendOTP}
        />
        <ActionButton
          title={t('auth.continue')}
          disabled={!login.isEmailEnteredCorrectly}
          isLoading={requestInProgress}
          onPress={login.sendOTP}
        />
        {(isAppleAvailable || isGoogleSignInAvailable) && (
          <View style={styles.divider}>
            {line}
            <Text style={[styles.or, { color: colors.textSecondary }]}>{t('auth.or')}</Text>
            {line}
          </View>
        )}
        {isAppleAvailable && (
          <SocialButton
            title={t('auth.continueWithApple')}
            Icon={Icons.px24.AppleLogo}
            disabled={requestInProgress}
            onPress={login.openAppleAuth}
          />
        )}
        {isGoogleSignInAvailable && (
          <SocialButton
            title={t('auth.continueWithGoogle')}
            Icon={Icons.px24.GoogleLogo}
            disabled={requestInProgress}
            onPress={login.openGoogleAuth}
          />
        )}
      </View>
      <Text style={[styles.terms, { color: colors.textSecondary }]}>
        {t('auth.acceptTerms')}
        {'\n'}
        <LegalLink title={t('auth.termsOfUse')} url={settings.TERMS_URL} />
        {t('auth.termsAndPrivacySeparator')}
        <LegalLink title={t('auth.privacyPolicy')} url={settings.PRIVACY_URL} />
      </Text>
    </SignInLayout>
  );
}

/**
 * A nested Text rather than a button, so that the link flows and wraps with the sentence around
 * it. It has no press feedback of its own, so the underline and the stronger colour mark it as a
 * link.
 */
function LegalLink({ title, url }: { title: string; url: string }) {
  const colors = useTheme();
  return (
    <Text
      accessibilityRole="link"
      onPress={() => LinkingUtils.openUrl(url)}
      style={[styles.link, { color: colors.text }]}
    >
      {title}
    </Text>
  );
}

/**
 * The automatic top margin of the terms takes up the free height and pushes them to the bottom
 * when the layout has space to spare. When the content fills the screen, that margin shrinks to
 * zero and the top padding of 32 still separates the terms from the buttons.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, marginBottom: 32 },
  logo: { width: 80, height: 80, marginBottom: 8 },
  title: { ...Typography.Title28Semibold, textAlign: 'center' },
  description: { ...Typography.Body17Regular, textAlign: 'center', maxWidth: 320 },
  methods: { gap: 12 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
  line: { flex: 1, height: StyleSheet.hairlineWidth },
  or: Typography.Subheadline15Regular,
  terms: {
    ...Typography.Footnote13Regular,
    textAlign: 'center',
    marginTop: 'auto',
    paddingTop: 32,
  },
  link: { textDecorationLine: 'underline' },
});
