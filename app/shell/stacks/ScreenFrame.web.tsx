import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  type EntryOrExitLayoutType,
  FadeIn,
  SlideInDown,
  SlideInLeft,
  SlideInRight,
} from 'react-native-reanimated';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { ANDROID_SHEET_DETENT } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';
import { type FocusEventEmitter, TransitionTouchBlocker } from './TransitionTouchBlocker.web';
import { useEscape } from './useEscape.web';
import { useFocusRestoration } from './useFocusRestoration.web';
import { useSkipExitAnimations } from './useSkipExitAnimations.web';

interface ScreenFrameProps {
  isSheet: boolean;
  /** Whether the Escape key and presses on the backdrop are ignored. */
  isFixed: boolean;
  animation?: string;
  isAnimated: boolean;
  onClose: () => void;
  /** Called when the screen covers the previous one completely, which can then be hidden. */
  onCover: () => void;
  navigation: FocusEventEmitter;
  children: ReactNode;
}

const ENTRY_MS = 300;

const entryAnimations: Record<string, EntryOrExitLayoutType> = {
  fade: FadeIn.duration(250),
  slide_from_bottom: SlideInDown.duration(280),
  fromLeft: SlideInLeft.duration(240),
  fromRight: SlideInRight.duration(240),
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    height: `${ANDROID_SHEET_DETENT * 100}%`,
    borderTopStartRadius: 32,
    borderTopEndRadius: 32,
    overflow: 'hidden',
  },
});

function ScreenFrame(props: ScreenFrameProps) {
  const { isSheet, isFixed, animation, isAnimated, navigation, children, ...callbacks } = props;
  const colors = useTheme();
  const screen = useFocusRestoration(navigation);
  const slideFromEnd = useIsRightToLeft() ? 'fromLeft' : 'fromRight';
  const entering = isAnimated ? entryAnimations[animation ?? slideFromEnd] : undefined;
  const hasEntered = useRef(false);
  useSkipExitAnimations();
  useEscape(() => {
    const isInFront = !(screen.current as unknown as HTMLElement).inert;
    if (isSheet && isInFront && !isFixed) callbacks.onClose();
  });

  const handleEntered = useEffectEvent(() => {
    hasEntered.current = true;
    if (!isSheet) callbacks.onCover();
  });
  useEffect(() => {
    const timer = setTimeout(() => handleEntered(), ENTRY_MS);
    return () => clearTimeout(timer);
  }, []);

  /** The second tap of a double tap would close the sheet that the first has opened. */
  function handleBackdropPress() {
    if (hasEntered.current && !isFixed) callbacks.onClose();
  }

  if (!isSheet) {
    return (
      <Animated.View
        ref={screen}
        entering={entering}
        style={[styles.fill, { backgroundColor: colors.card }]}
      >
        {children}
      </Animated.View>
    );
  }

  return (
    <View ref={screen} style={styles.fill}>
      <Animated.View entering={FadeIn} style={styles.backdrop}>
        <Pressable aria-hidden tabIndex={-1} onPress={handleBackdropPress} style={styles.fill} />
      </Animated.View>
      <Animated.View entering={entering} style={styles.sheet}>
        {children}
      </Animated.View>
    </View>
  );
}

interface LayoutProps {
  children: ReactElement;
  options: NativeStackNavigationOptions;
  navigation: FocusEventEmitter & {
    goBack: () => void;
    canGoBack: () => boolean;
    setOptions: (options: NativeStackNavigationOptions) => void;
  };
}

/** Renders sheets and entry animations, which browsers don't have. */
export const screenLayout = ({ children, options, navigation }: LayoutProps) => (
  <ScreenFrame
    // Only the options of sheets have a corner radius.
    isSheet={options.sheetCornerRadius !== undefined}
    isFixed={options.gestureEnabled === false}
    animation={options.animation}
    isAnimated={navigation.canGoBack()}
    onClose={navigation.goBack}
    onCover={() => navigation.setOptions({ presentation: 'card' })}
    navigation={navigation}
  >
    <ScreenErrorBoundary onClose={navigation.canGoBack() ? navigation.goBack : undefined}>
      {children}
    </ScreenErrorBoundary>
    <TransitionTouchBlocker navigation={navigation} />
  </ScreenFrame>
);

function TabFrame({ navigation, children }: Pick<LayoutProps, 'navigation' | 'children'>) {
  return (
    <View ref={useFocusRestoration(navigation)} style={styles.fill}>
      <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
    </View>
  );
}

/** Inactive tabs stay rendered behind the active one, and must not receive the focus. */
export const tabLayout = ({ navigation, children }: LayoutProps) => (
  <TabFrame navigation={navigation}>{children}</TabFrame>
);
