import { StyleSheet } from 'react-native';
import { Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { LanguageButton } from '../intro/LanguageButton';
import { SignInLink, useSignInLinkHeight } from '../intro/SignInLink';
import { VideoBackgroundPage } from './VideoBackgroundPage';

export function OnboardingPageAISkanIntro({
  title,
  video,
}: PageProps & { title: string; video: number }) {
  const colors = useTheme();

  return (
    <>
      <VideoBackgroundPage video={video} buttonAreaHeight={useSignInLinkHeight() + 106}>
        <Heading text={title} style={{ ...styles.title, color: colors.onDark }} />
      </VideoBackgroundPage>
      <LanguageButton />
      <SignInLink color={colors.onDark} />
    </>
  );
}

const styles = StyleSheet.create({
  // Keeps a long title below the language button.
  title: { ...Typography.Title28Bold, marginTop: 24 },
});
