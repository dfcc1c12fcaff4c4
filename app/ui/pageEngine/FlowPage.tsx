import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollLine } from '@/app/ui/bars';
import { useTheme, withAlpha } from '@/app/ui/theme';

/** What the flow's bar takes below the safe area. */
export const FLOW_BAR_HEIGHT = 44;

/** What the flow's button takes above the safe area, with the space around it. */
export const FLOW_BUTTON_ROOM = 96;

/** From this height on there is room to spare. */
export const HIGH_SCREEN = 700;

interface FlowPageProps {
  /** What stays free above the safe area: nothing ever lies under the button. */
  bottomRoom?: number;
  /** Whether it begins further down, on screens that have the room. */
  isLow?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** Stays in sight below what scrolls. */
  pinned?: ReactNode;
  children: ReactNode;
}

/** A page that scrolls under the flow's bar where it doesn't fit. */
export function FlowPage({
  bottomRoom = FLOW_BUTTON_ROOM,
  isLow = false,
  contentStyle,
  pinned,
  children,
}: FlowPageProps) {
  const { height } = useWindowDimensions();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const translationY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    translationY.set(contentOffset.y);
  });

  return (
    <View style={[styles.page, { paddingBottom: bottom + bottomRoom }]}>
      <View style={{ height: top + FLOW_BAR_HEIGHT }}>
        <ScrollLine translationY={translationY} />
      </View>
      <View style={pinned ? styles.giving : styles.scroll}>
        <Animated.ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handleScroll}
          contentContainerStyle={[
            styles.content,
            isLow && height >= HIGH_SCREEN && styles.low,
            contentStyle,
          ]}
        >
          {children}
        </Animated.ScrollView>
        {bottomRoom > 0 && (
          <LinearGradient
            colors={[withAlpha(colors.ground, 0), colors.ground]}
            pointerEvents="none"
            style={styles.veil}
          />
        )}
      </View>
      {pinned && <View style={[styles.pinned, isLow && styles.atBottom]}>{pinned}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  giving: { flexShrink: 1 },
  pinned: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 16 },
  atBottom: { justifyContent: 'flex-end' },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 16 },
  low: { paddingTop: 40 },
  veil: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 16 },
});
