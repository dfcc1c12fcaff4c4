import { useVideoPlayer, VideoView } from 'expo-video';
import { type StyleProp, type ViewStyle } from 'react-native';

interface LoopingFilmProps {
  /** A film of the app's own. */
  source: number;
  style?: StyleProp<ViewStyle>;
}

/** A silent film that repeats without end and covers its place. Music of other apps plays on. */
export function LoopingFilm({ source, style }: LoopingFilmProps) {
  const player = useVideoPlayer(source, film => {
    film.loop = true;
    film.muted = true;
    film.audioMixingMode = 'mixWithOthers';
    film.play();
  });

  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={false}
      playsInline
      style={style}
    />
  );
}
