import { StyleSheet, Text } from 'react-native';
import { Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';
import { FilmPage } from './FilmPage';

interface OnboardingPageAISkanVideoProps extends PageProps {
  title: string;
  description: string;
  film: number;
}

/** A film, and what it tells. */
export function OnboardingPageAISkanVideo({
  title,
  description,
  film,
}: OnboardingPageAISkanVideoProps) {
  const colors = useTheme();

  return (
    <FilmPage film={film} buttonAreaHeight={128}>
      <Heading text={title} style={{ ...Typography.Title28Bold, color: colors.onDark }} />
      <Text style={[styles.description, { color: colors.onDark }]}>{description}</Text>
    </FilmPage>
  );
}

const styles = StyleSheet.create({
  description: { ...Typography.Callout16Regular, textAlign: 'center', opacity: 0.72 },
});
