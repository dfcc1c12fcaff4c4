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
import { useHold } from './useHold';

const LEAVE = { duration: 600, easing: Easing.bezier(0, 0, 0.58, 1) };
const LEAVES_AFTER = 800;

/** Lets the person seal a promise to themselves, and opens the app. */
export function SocialPromise() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const staying = useSharedValue(1);
  const { held, isHeld, press, release, fill } = useHold(() => {
    staying.set(withTiming(0, LEAVE));
    setTimeout(() => dispatch(Actions.Root.update(Root.app)), LEAVES_AFTER);
  });

  useEffect(() => AnalyticsEvents.Onboarding.SocialPromise.opened(), []);

  const rippleStyle = useAnimatedStyle(() => ({
    opacity: held.get() === 100 ? 0 : withTiming(isHeld.get() ? 1 : 0.16, { duration: 1000 }),
    transform: [{ scale: (held.get() / 100) * 2 }],
  }));
  const discStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isHeld.get() ? 0.32 : 1, { duration: 120 }),
  }));
  const printStyle = useAnimatedStyle(() => ({
    opacity: interpolate(staying.get(), [0.52, 1], [0, 0.64], 'clamp'),
  }));
  const checkedStyle = useAnimatedStyle(() => ({
    opacity: withTiming(held.get() === 100 ? 1 : 0, { duration: 200 }),
  }));
  const hintStyle = useAnimatedStyle(() => ({ opacity: staying.get() }));

  return (
    <View
      style={[
        styles.screen,
        { backgroundColor: colors.background, paddingTop: top + 40, paddingBottom: bottom },
      ]}
    >
      <PledgeCard held={held} />
      <View style={styles.bottom}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('socialPromise.holdToConfirm')}
          onPressIn={press}
          onPressOut={release}
          // In a browser keyboard and screen reader click without a pointer.
          onPress={({ nativeEvent }) => 'detail' in nativeEvent && !nativeEvent.detail && fill()}
          // The one is Android's, the other an iPhone's.
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={fill}
          onAccessibilityTap={fill}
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
          <Animated.View style={printStyle}>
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

const DISC = 88;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  bottom: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  ripple: { position: 'absolute' },
  button: { width: DISC, height: DISC, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: DISC / 2 },
  checked: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hint: { ...Typography.Callout16Semibold, textAlign: 'center' },
});
