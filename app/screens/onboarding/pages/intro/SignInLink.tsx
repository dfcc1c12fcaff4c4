import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isSignInAvailable } from '@/app/screens/settings/account';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { AutoSizeText, useFontScale } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';

/** The largest scale at which the link fits into two lines in a narrow window. */
const MAX_FONT_SCALE = 1.6;

/** Height reserved below the flow's button: a margin and two lines of text. */
export const useSignInLinkHeight = () =>
  Math.max(70, 20 + 2 * 20 * Math.min(useFontScale(), MAX_FONT_SCALE));

/** For users who created an account on the website. */
export function SignInLink({ color }: { color: string }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();

  if (!isSignInAvailable) return null;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate(NavigatorScreens.Login)}
      style={[styles.link, { bottom: bottom + 8 }]}
    >
      <AutoSizeText maxFontScale={MAX_FONT_SCALE} style={[styles.text, { color }]}>
        {t('onboarding.pagesUpdated.intro.alreadyHaveAccount')}{' '}
        <AutoSizeText maxFontScale={MAX_FONT_SCALE} style={styles.signIn}>
          {t('onboarding.pagesUpdated.intro.signIn')}
        </AutoSizeText>
      </AutoSizeText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: {
    position: 'absolute',
    start: 16,
    end: 16,
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...Typography.Subheadline15Regular, textAlign: 'center' },
  signIn: Typography.Subheadline15Semibold,
});
