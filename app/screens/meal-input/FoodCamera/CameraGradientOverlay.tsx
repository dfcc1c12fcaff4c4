import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useTheme, withAlpha } from '@/app/ui/theme';

/** Darkens the camera preview behind the white texts and buttons. */
export function CameraGradientOverlay() {
  const colors = useTheme();
  const [dark, transparent] = [withAlpha(colors.black, 0.48), withAlpha(colors.black, 0)];

  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <LinearGradient
        colors={[dark, transparent, transparent, dark]}
        locations={[0, 0.26, 0.76, 1]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
