import { Image, type ImageProps } from 'expo-image';

interface RndFastImageProps extends Omit<ImageProps, 'source' | 'defaultSource' | 'placeholder'> {
  /** A picture of the app's own, or an address. */
  source?: number | { uri?: string };
  /** Stands in while the picture is loaded, and where there is none. */
  defaultSource?: number;
}

/** A picture that is kept once loaded. */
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
