import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useTheme, withAlpha } from '@/app/ui/theme';

/** Gradient that fades out scrolled content behind a form's close button. */
export function TopFade() {
  const colors = useTheme();

  return (
    <View pointerEvents="none" style={styles.fade}>
      <LinearGradient
        colors={[colors.card, withAlpha(colors.card, 0)]}
        locations={[0.6, 1]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, start: 0, end: 0, height: 52 },
});
