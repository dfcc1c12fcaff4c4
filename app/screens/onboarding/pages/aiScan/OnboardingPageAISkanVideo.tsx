import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PageProps } from '@/app/ui/pageEngine';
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
  const { bottom } = useSafeAreaInsets();

  return (
    <FilmPage film={film}>
      <View style={[styles.texts, { bottom: bottom + 128 }]}>
        <Text accessibilityRole="header" style={[styles.title, { color: colors.onDark }]}>
          {title}
        </Text>
        <Text style={[styles.description, { color: colors.onDark }]}>{description}</Text>
      </View>
    </FilmPage>
  );
}

const styles = StyleSheet.create({
  texts: { position: 'absolute', start: 16, end: 16, gap: 8 },
  title: { ...Typography.Title28Bold, textAlign: 'center' },
  description: { ...Typography.Callout16Regular, textAlign: 'center', opacity: 0.72 },
});
