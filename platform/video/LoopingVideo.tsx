import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { playVideo } from './playVideo';

interface LoopingVideoProps {
  /** A bundled video. */
  source: number;
  style?: StyleProp<ViewStyle>;
}

/** Muted background video. Doesn't pause the audio of other apps. */
export function LoopingVideo({ source, style }: LoopingVideoProps) {
  const player = useVideoPlayer(source, player => {
    player.loop = true;
    player.muted = true;
    player.audioMixingMode = 'mixWithOthers';
  });
  // Browsers only play mounted videos.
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

// In browsers, a video with only its edges positioned would keep its intrinsic size.
const styles = StyleSheet.create({ player: { width: '100%', height: '100%' } });
