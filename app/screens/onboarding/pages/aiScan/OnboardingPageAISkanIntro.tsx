import { StyleSheet } from 'react-native';
import { Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { LanguageButton } from '../intro/LanguageButton';
import { SignInLink, useAboveSignIn } from '../intro/SignInLink';
import { VideoBackgroundPage } from './VideoBackgroundPage';

/** The first page, for those who see the camera at work. */
export function OnboardingPageAISkanIntro({
  title,
  video,
}: PageProps & { title: string; video: number }) {
  const colors = useTheme();

  return (
    <>
      <VideoBackgroundPage video={video} buttonAreaHeight={useAboveSignIn() + 106}>
        <Heading text={title} style={{ ...styles.title, color: colors.onDark }} />
      </VideoBackgroundPage>
      <LanguageButton />
      <SignInLink color={colors.onDark} />
    </>
  );
}

const styles = StyleSheet.create({
  // Below the language's button.
  title: { ...Typography.Title28Bold, marginTop: 24 },
});
