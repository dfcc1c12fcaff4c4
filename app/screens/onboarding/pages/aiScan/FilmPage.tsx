import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopingFilm } from '@/platform/film/LoopingFilm';
import { useTheme } from '@/app/ui/theme';

interface FilmPageProps {
  film: number;
  children: ReactNode;
}

/** A film that fills the page, dark where texts lie over it. */
export function FilmPage({ film, children }: FilmPageProps) {
  const colors = useTheme();

  return (
    <View style={[styles.page, { backgroundColor: colors.darkSoft }]}>
      <LoopingFilm source={film} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['rgba(43, 43, 34, 0)', 'rgba(34, 34, 34, 1)']}
        pointerEvents="none"
        style={styles.veil}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  veil: { position: 'absolute', start: 0, end: 0, bottom: 0, height: '80%' },
});
