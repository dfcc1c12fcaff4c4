import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SceneAnimation, type Scene } from '@/app/ui/animations';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';

const MARGIN = 16;
const MAX_WIDTH = 480;

interface FlowPictureProps {
  /** An image, or a `Scene` with its own aspect ratio. */
  picture: number | Scene;
  /** Aspect ratio of an image. */
  ratio?: number;
  speed?: number;
  onLoad?: () => void;
}

/** Image sources are numbers on phones and objects in browsers. */
const isScene = (picture: number | Scene): picture is Scene =>
  typeof picture === 'object' && 'layers' in picture;

/** Full-width illustration of a page. Shrinks to leave space for the text. */
export function FlowIllustration({ picture, ratio = 1, speed, onLoad }: FlowPictureProps) {
  const { width } = useWindowDimensions();
  const [aspectWidth, aspectHeight] = isScene(picture) ? picture.size : [ratio, 1];

  return (
    <View
      style={[
        styles.picture,
        { maxHeight: (Math.min(width, MAX_WIDTH) * aspectHeight) / aspectWidth },
      ]}
    >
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
