import { StyleSheet, Text } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { FlowPicture, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { IntroFrame } from '../intro/IntroFrame';

/** The welcome in one sentence. */
export function OnboardingPageShortIntro({ title }: PageProps & { title: string }) {
  const colors = useTheme();

  return (
    <IntroFrame>
      <FlowPicture picture={Pictures.onboarding.intro} ratio={393 / 386} />
      <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
    </IntroFrame>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.LargeTitle34Bold, textAlign: 'center', marginTop: 16 },
});
