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
  /** What stays free above the safe area. */
  buttonAreaHeight: number;
  /** The texts, which stand at the bottom and scroll where they don't fit. */
  children: ReactNode;
}

/** A film that fills the page, dark where texts lie over it. */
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
        colors={[withAlpha(VEIL, isLargeText ? 0.6 : 0), VEIL]}
        pointerEvents="none"
        style={[styles.veil, { height: isLargeText ? '100%' : '80%' }]}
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

const VEIL = '#222222';

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // On a low window the texts reach as high above the bottom as on others, and need as much of it.
  veil: { position: 'absolute', start: 0, end: 0, bottom: 0, minHeight: 675 },
  texts: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, paddingHorizontal: 16 },
});
