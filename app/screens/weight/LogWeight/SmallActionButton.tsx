import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressableScale } from '@/app/ui/buttons';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface SmallActionButtonProps {
  title: string;
  onPress: () => void;
  mode?: 'dark' | 'light';
}

/** Use `light` for less prominent actions, such as replacing a photo. */
export function SmallActionButton({ title, onPress, mode = 'dark' }: SmallActionButtonProps) {
  const colors = useTheme();
  const autoSize = useAutoSizeStyle({ reservedWidth: 80 });
  const isDark = mode === 'dark';
  const pressed = useSharedValue(0);
  const animatePress = (to: number) => () => pressed.set(withTiming(to, { duration: 120 }));

  const pillStyle = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isDark ? colors.dark : colors.background, { duration: 200 }),
  }));
  const titleStyle = useAnimatedStyle(() => ({
    color: withTiming(isDark ? colors.onDark : colors.text, { duration: 200 }),
    opacity: 1 - 0.36 * pressed.get(),
  }));

  return (
    <PressableScale
      withHaptic
      accessibilityLabel={title}
      onPress={onPress}
      onPressIn={animatePress(1)}
      onPressOut={animatePress(0)}
    >
      <Animated.View style={[styles.pill, pillStyle]}>
        <Animated.Text style={[autoSize(styles.title, title), titleStyle]}>{title}</Animated.Text>
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 24,
    borderRadius: 22,
  },
  title: { ...Typography.Subheadline15Semibold, textAlign: 'center' },
});
