import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';

/** What the flow's bar takes below the safe area. */
export const FLOW_BAR_HEIGHT = 44;

/** What pages leave free above the safe area for the flow's button. */
export const FLOW_BUTTON_ROOM = 112;

interface FlowPageProps {
  /** Pages that lead on by themselves may use the button's room. */
  hasButton?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page that scrolls under the flow's bar, as far as it must. */
export function FlowPage({ hasButton = true, contentStyle, children }: FlowPageProps) {
  const { C11 } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const scrolled = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrolled.set(contentOffset.y);
  });
  const lineStyle = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max(scrolled.get() / 16, 0), 1),
  }));

  return (
    <View style={[styles.page, { paddingTop: top + FLOW_BAR_HEIGHT }]}>
      <Animated.ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={[
          styles.content,
          { paddingBottom: bottom + (hasButton ? FLOW_BUTTON_ROOM : 40) },
          contentStyle,
        ]}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View
        style={[styles.line, { top: top + FLOW_BAR_HEIGHT, backgroundColor: C11 }, lineStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16 },
  line: { position: 'absolute', start: 0, end: 0, height: 0.5 },
});
