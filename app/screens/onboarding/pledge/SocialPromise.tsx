import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { useAppDispatch } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { PledgeCard } from './PledgeCard';
import { useHoldToConfirm } from './useHoldToConfirm';

const FADE_OUT = { duration: 600, easing: Easing.bezier(0, 0, 0.58, 1) };
const EXIT_DELAY_MS = 800;

/** Lets the user confirm a promise by holding a button, then opens the app. Currently not linked. */
export function SocialPromise() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const visibility = useSharedValue(1);
  const { progress, isPressed, press, release, confirm } = useHoldToConfirm(() => {
    visibility.set(withTiming(0, FADE_OUT));
    setTimeout(() => dispatch(Actions.Root.update(Root.app)), EXIT_DELAY_MS);
  });

  useEffect(() => AnalyticsEvents.Onboarding.SocialPromise.opened(), []);

  const rippleStyle = useAnimatedStyle(() => ({
    opacity:
      progress.get() === 100 ? 0 : withTiming(isPressed.get() ? 1 : 0.16, { duration: 1000 }),
    transform: [{ scale: (progress.get() / 100) * 2 }],
  }));
  const discStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isPressed.get() ? 0.32 : 1, { duration: 120 }),
  }));
  const fingerprintStyle = useAnimatedStyle(() => ({
    opacity: interpolate(visibility.get(), [0.52, 1], [0, 0.64], 'clamp'),
  }));
  const checkedStyle = useAnimatedStyle(() => ({
    opacity: withTiming(progress.get() === 100 ? 1 : 0, { duration: 200 }),
  }));
  const hintStyle = useAnimatedStyle(() => ({ opacity: visibility.get() }));

  return (
    <View
      style={[
        styles.screen,
        { backgroundColor: colors.background, paddingTop: top + 40, paddingBottom: bottom },
      ]}
    >
      <PledgeCard progress={progress} />
      <View style={styles.bottom}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('socialPromise.holdToConfirm')}
          onPressIn={press}
          onPressOut={release}
          // Keyboards and screen readers click without a pointer (`detail` is 0).
          onPress={({ nativeEvent }) => 'detail' in nativeEvent && !nativeEvent.detail && confirm()}
          // The action is for TalkBack, the tap for VoiceOver.
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={confirm}
          onAccessibilityTap={confirm}
          style={styles.button}
        >
          <Animated.View
            pointerEvents="none"
            style={[
              styles.ripple,
              { width: height, height, borderRadius: height / 2, backgroundColor: colors.brand },
              rippleStyle,
            ]}
          />
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.disc,
              { backgroundColor: colors.brand },
              discStyle,
            ]}
          />
          <Animated.View style={fingerprintStyle}>
            <Icons.px56.Fingerprint fill={colors.onDark} />
          </Animated.View>
          <Animated.View
            style={[
              styles.checked,
              styles.disc,
              { backgroundColor: colors.background },
              checkedStyle,
            ]}
          >
            <Icons.px56.FingerprintChecked fill="#D5D5D5" />
          </Animated.View>
        </Pressable>
        <View aria-hidden>
          <Animated.Text style={[styles.hint, { color: colors.text }, hintStyle]}>
            {t('socialPromise.holdToConfirm')}
          </Animated.Text>
        </View>
      </View>
    </View>
  );
}

const BUTTON_SIZE = 88;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  bottom: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  ripple: { position: 'absolute' },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { borderRadius: BUTTON_SIZE / 2 },
  checked: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hint: { ...Typography.Callout16Semibold, textAlign: 'center' },
});
