import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SceneAnimation, type Scene } from '@/app/ui/animations';
import { RndFastImage } from '@/app/ui/images/RndFastImage';

const MARGIN = 16;
const MAX_WIDTH = 480;

interface FlowIllustrationProps {
  /** An image, or a `Scene` with its own aspect ratio. */
  image: number | Scene;
  /** Aspect ratio of an image. */
  ratio?: number;
  speed?: number;
  onLoad?: () => void;
}

/** Image sources are numbers on phones and objects in browsers. */
const isScene = (image: number | Scene): image is Scene =>
  typeof image === 'object' && 'layers' in image;

/** Full-width illustration of a page. Shrinks to leave space for the text. */
export function FlowIllustration({ image, ratio = 1, speed, onLoad }: FlowIllustrationProps) {
  const { width } = useWindowDimensions();
  const [aspectWidth, aspectHeight] = isScene(image) ? image.size : [ratio, 1];

  return (
    <View
      style={[
        styles.image,
        { maxHeight: (Math.min(width, MAX_WIDTH) * aspectHeight) / aspectWidth },
      ]}
    >
      {!isScene(image) ? (
        <RndFastImage
          source={image}
          contentFit="contain"
          onLoad={onLoad}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <SceneAnimation
          scene={image}
          speed={speed}
          onLoad={onLoad}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  image: {
    alignSelf: 'stretch',
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 120,
    marginHorizontal: -MARGIN,
  },
});
