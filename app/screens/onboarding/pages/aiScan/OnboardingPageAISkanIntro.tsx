import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { LanguageButton } from '../intro/LanguageButton';
import { ABOVE_SIGN_IN, SignInLink } from '../intro/SignInLink';
import { FilmPage } from './FilmPage';

interface OnboardingPageAISkanIntroProps extends PageProps {
  title: string;
  film: number;
}

/** The first page, for those who see the camera at work. */
export function OnboardingPageAISkanIntro({ title, film }: OnboardingPageAISkanIntroProps) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <FilmPage film={film}>
      <Text
        accessibilityRole="header"
        style={[styles.title, { color: colors.onDark, bottom: bottom + ABOVE_SIGN_IN + 106 }]}
      >
        {title}
      </Text>
      <LanguageButton style={[styles.language, { top: top + 12 }]} />
      <SignInLink color={colors.onDark} />
    </FilmPage>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Typography.Title28Bold,
    position: 'absolute',
    start: 32,
    end: 32,
    textAlign: 'center',
  },
  language: { position: 'absolute', end: 16 },
});
