import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const CLOSE_BACKGROUND = 'rgba(255, 255, 255, 0.32)';

export function useStoriesStyles(background: string, closeBackground = CLOSE_BACKGROUND) {
  const { top, bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    player: {
      flex: 1,
      paddingTop: top + 8,
      paddingHorizontal: 16,
      paddingBottom: bottom,
      backgroundColor: background,
    },
    layer: StyleSheet.absoluteFill,
    plain: { flex: 1, backgroundColor: background },
    image: { flex: 1 },
    half: { position: 'absolute', top: 0, bottom: 0, width: '50%' },
    start: { start: 0 },
    end: { end: 0 },
    close: {
      position: 'absolute',
      top: top + 27,
      end: 16,
      height: 32,
      borderRadius: 16,
      backgroundColor: closeBackground,
    },
  });
}
