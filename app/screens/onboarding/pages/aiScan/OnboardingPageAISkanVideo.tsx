import { StyleSheet, Text } from 'react-native';
import { Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { VideoBackgroundPage } from './VideoBackgroundPage';

interface OnboardingPageAISkanVideoProps extends PageProps {
  title: string;
  description: string;
  video: number;
}

export function OnboardingPageAISkanVideo({
  title,
  description,
  video,
}: OnboardingPageAISkanVideoProps) {
  const colors = useTheme();

  return (
    <VideoBackgroundPage video={video} buttonAreaHeight={128}>
      <Heading text={title} style={{ ...Typography.Title28Bold, color: colors.onDark }} />
      <Text style={[styles.description, { color: colors.onDark }]}>{description}</Text>
    </VideoBackgroundPage>
  );
}

const styles = StyleSheet.create({
  description: { ...Typography.Callout16Regular, textAlign: 'center', opacity: 0.72 },
});
