import { Image, type ImageProps } from 'expo-image';

interface RndFastImageProps extends Omit<ImageProps, 'source' | 'defaultSource' | 'placeholder'> {
  /** A bundled image or a URI. */
  source?: number | { uri?: string };
  /** Shown while the image loads, or if there is none. */
  defaultSource?: number;
}

/** `Image` of expo-image with a fallback image. */
export function RndFastImage({ source, defaultSource, ...props }: RndFastImageProps) {
  const hasSource = typeof source === 'number' || !!source?.uri;

  return (
    <Image
      contentFit="cover"
      placeholderContentFit="cover"
      {...props}
      source={hasSource ? source : defaultSource}
      placeholder={defaultSource}
    />
  );
}
