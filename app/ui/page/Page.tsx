import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';

interface PageProps {
  /**
   * Renders the bar above the page. Gets the page's scroll offset:
   *
   *     <Page bar={scrollY => <NavBar title={t('settings')} translationY={scrollY} />}>
   */
  bar?: (translationY: SharedValue<number>) => ReactNode;
  /** Stays below the scrolling content, usually a save button. */
  footer?: ReactNode;
  backgroundColor?: string;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Screen layout with an optional bar, scrolling content and an optional footer. */
export function Page({ bar, footer, backgroundColor, contentStyle, children }: PageProps) {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const translationY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    translationY.set(contentOffset.y);
  });

  return (
    <View style={[styles.page, { backgroundColor: backgroundColor ?? colors.card }]}>
      {bar?.(translationY)}
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        style={styles.scroll}
        contentContainerStyle={[
          styles.content,
          { paddingBottom: footer ? 16 : bottom + 16 },
          contentStyle,
        ]}
      >
        {children}
      </Animated.ScrollView>
      {footer && <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  footer: { paddingTop: 8, paddingHorizontal: 16 },
});
