import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { playVideo } from './playVideo';

interface LoopingVideoProps {
  /** A film of the app's own. */
  source: number;
  style?: StyleProp<ViewStyle>;
}

/** A silent film that repeats without end and covers its place. Music of other apps plays on. */
export function LoopingVideo({ source, style }: LoopingVideoProps) {
  const player = useVideoPlayer(source, player => {
    player.loop = true;
    player.muted = true;
    player.audioMixingMode = 'mixWithOthers';
  });
  // A browser plays only what it shows.
  useEffect(() => playVideo(player), [player]);

  return (
    <View style={style}>
      <VideoView
        player={player}
        contentFit="cover"
        nativeControls={false}
        playsInline
        style={styles.player}
      />
    </View>
  );
}

// Pinned to the edges alone, a browser's film would keep its own size.
const styles = StyleSheet.create({ player: { width: '100%', height: '100%' } });
