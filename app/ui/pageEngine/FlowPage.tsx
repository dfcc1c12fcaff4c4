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

/** Height of the flow's top bar without the safe area. */
export const FLOW_BAR_HEIGHT = 44;

/** Height of the flow's button with its margins, without the safe area. */
export const FLOW_BUTTON_AREA_HEIGHT = 96;

export const TALL_SCREEN_HEIGHT = 700;

interface FlowPageProps {
  /** Height reserved for the button, without the safe area. */
  buttonAreaHeight?: number;
  /** Adds space above the content on tall screens, and aligns the footer with the bottom. */
  isLowered?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
  children: ReactNode;
}

/** Layout of a page in a flow. Scrolls if the content doesn't fit. */
export function FlowPage({
  buttonAreaHeight = FLOW_BUTTON_AREA_HEIGHT,
  isLowered = false,
  contentStyle,
  footer,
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
    <View style={[styles.page, { paddingBottom: bottom + buttonAreaHeight }]}>
      <View style={{ height: top + FLOW_BAR_HEIGHT }}>
        <ScrollLine translationY={translationY} />
      </View>
      <View style={footer ? styles.shrinkable : styles.scroll}>
        <Animated.ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handleScroll}
          contentContainerStyle={[
            styles.content,
            isLowered && height >= TALL_SCREEN_HEIGHT && styles.loweredContent,
            contentStyle,
          ]}
        >
          {children}
        </Animated.ScrollView>
        {buttonAreaHeight > 0 && (
          <LinearGradient
            colors={[withAlpha(colors.background, 0), colors.background]}
            pointerEvents="none"
            style={styles.fade}
          />
        )}
      </View>
      {footer && <View style={[styles.footer, isLowered && styles.atBottom]}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  shrinkable: { flexShrink: 1 },
  footer: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 16 },
  atBottom: { justifyContent: 'flex-end' },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 16 },
  loweredContent: { paddingTop: 40 },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 16 },
});
