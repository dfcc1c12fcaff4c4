/*
 * Shows the intro illustration with a heading supplied by the caller inside the shared intro
 * layout, without reading or saving any answers.
 */
import { StyleSheet } from 'react-native';
import { Images } from '@/app/assets/images';
import { FlowIllustration, Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography } from '@/app/ui/theme';
import { IntroLayout } from '../intro/IntroLayout';

export function OnboardingPageShortIntro({ title }: PageProps & { title: string }) {
  return (
    <IntroLayout>
      <FlowIllustration image={Images.onboarding.intro} ratio={393 / 386} />
      <Heading text={title} style={styles.title} />
    </IntroLayout>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.LargeTitle34Bold, textAlign: 'center', marginTop: 16 },
});
