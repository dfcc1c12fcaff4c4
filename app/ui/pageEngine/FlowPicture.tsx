import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SceneAnimation, type Scene } from '@/app/ui/animations';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';

const MARGIN = 16;
const MAX_WIDTH = 480;

interface FlowPictureProps {
  /** One that plays has its own proportions. */
  picture: number | Scene;
  /** Width by height. */
  ratio?: number;
  speed?: number;
  onLoad?: () => void;
}

/** A still is a number on phones only. */
const isScene = (picture: number | Scene): picture is Scene =>
  typeof picture === 'object' && 'parts' in picture;

/** A page's large picture, from edge to edge. It gives way where the texts need room. */
export function FlowPicture({ picture, ratio = 1, speed, onLoad }: FlowPictureProps) {
  const { width } = useWindowDimensions();
  const [wide, high] = isScene(picture) ? picture.size : [ratio, 1];

  return (
    <View style={[styles.picture, { maxHeight: (Math.min(width, MAX_WIDTH) * high) / wide }]}>
      {!isScene(picture) ? (
        <RndFastImage
          source={picture}
          contentFit="contain"
          onLoad={onLoad}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <SceneAnimation
          scene={picture}
          speed={speed}
          onLoad={onLoad}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'stretch',
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 120,
    marginHorizontal: -MARGIN,
  },
});
