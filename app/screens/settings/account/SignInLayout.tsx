/*
 * Gives the sign-in screens a common frame: a back button at the top and a form below that adapts
 * to the keyboard. The content and an optional button come from the calling screen.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoundButton } from '@/app/ui/buttons';
import { KeyboardAwareForm } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

interface SignInLayoutProps {
  children: ReactNode;
  /** Stays above the keyboard. */
  button?: ReactNode;
}

export function SignInLayout({ children, button }: SignInLayoutProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  // The insets are split: the top one goes into the padding of the whole screen, the bottom one to
  // the form, which also places the button. With a top inset of 47, the back button starts at 55.
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();

  return (
    <View style={[styles.screen, { backgroundColor: colors.card, paddingTop: top + 8 }]}>
      <RoundButton
        Icon={Icons.px24.ArrowLeft}
        accessibilityLabel={t('accessibility.backButtonLabel')}
        onPress={navigation.goBack}
        style={styles.back}
      />
      <KeyboardAwareForm paddingTop={24} bottomInset={bottom} hasTopFade={false} button={button}>
        {children}
      </KeyboardAwareForm>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { alignSelf: 'flex-start', marginHorizontal: 16 },
});
