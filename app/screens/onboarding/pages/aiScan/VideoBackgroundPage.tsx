import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoopingVideo } from '@/platform/video/LoopingVideo';
import { FLOW_BAR_HEIGHT } from '@/app/ui/pageEngine';
import { useIsLargeText } from '@/app/ui/text';
import { useTheme, withAlpha } from '@/app/ui/theme';

interface VideoBackgroundPageProps {
  video: number;
  /** Height reserved for the button, excluding the safe area. */
  buttonAreaHeight: number;
  /** Aligned to the bottom. Scrolls if it doesn't fit. */
  children: ReactNode;
}

export function VideoBackgroundPage({
  video,
  buttonAreaHeight,
  children,
}: VideoBackgroundPageProps) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isLargeText = useIsLargeText();

  return (
    <View style={[styles.page, { backgroundColor: colors.darkSoft }]}>
      <LoopingVideo source={video} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[withAlpha(OVERLAY_COLOR, isLargeText ? 0.6 : 0), OVERLAY_COLOR]}
        pointerEvents="none"
        style={[styles.overlay, { height: isLargeText ? '100%' : '80%' }]}
      />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        style={{ marginTop: top + FLOW_BAR_HEIGHT, marginBottom: bottom + buttonAreaHeight }}
        contentContainerStyle={styles.texts}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const OVERLAY_COLOR = '#222222';

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // Covers the texts in short windows, too, where they take up more of the height.
  overlay: { position: 'absolute', start: 0, end: 0, bottom: 0, minHeight: 675 },
  texts: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, paddingHorizontal: 16 },
});
