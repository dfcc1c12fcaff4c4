import { StyleSheet, Text } from 'react-native';
import { type Scene } from '@/app/ui/animations';
import {
  FlowPage,
  FlowIllustration,
  PageHeader,
  type PageProps,
  useAreAnswersAtBottom,
} from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';

interface OnboardingPageWithBottomImageProps extends PageProps {
  title: string;
  description?: string;
  image: number | Scene;
  imageSpeed?: number;
  imageDescription?: string;
}

export function OnboardingPageWithBottomImage({
  title,
  description,
  image,
  imageSpeed,
  imageDescription,
}: OnboardingPageWithBottomImageProps) {
  const colors = useTheme();
  const areAnswersAtBottom = useAreAnswersAtBottom();

  return (
    <FlowPage isLowered={areAnswersAtBottom}>
      <PageHeader title={title} description={description} />
      <FlowIllustration image={image} speed={imageSpeed} />
      {imageDescription && (
        <Text style={[styles.caption, { color: colors.textSecondary }]}>{imageDescription}</Text>
      )}
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  caption: { ...Typography.Callout16Regular, textAlign: 'center', marginTop: 20 },
});
