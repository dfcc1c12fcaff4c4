import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Images } from '@/app/assets/images';

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none' },
  sky: { width: '100%', aspectRatio: 201 / 242 },
  mirrored: { position: 'absolute', bottom: '100%', transform: [{ scaleY: -1 }] },
});

/** Sky behind the header, mirrored above it for overscroll. */
export function Background() {
  return (
    <View style={styles.container}>
      <Image source={Images.home.sky} contentFit="fill" style={styles.sky} />
      <Image source={Images.home.sky} contentFit="fill" style={[styles.sky, styles.mirrored]} />
    </View>
  );
}
