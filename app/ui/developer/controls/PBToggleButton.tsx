import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Easing } from 'react-native-reanimated';
import { HitArea } from '@/app/ui/buttons';
import { type SelectionItemProps } from '@/app/ui/selection';
import { useToggleAnimation } from '@/app/ui/selection/useToggleAnimation';
import { PBTypography, useTheme } from '@/app/ui/theme';

interface ChipData {
  title: string;
  leftItem?: ReactNode;
}

const SELECTED_BACKGROUND = 'rgba(48, 209, 88, 1)';
const TIMING = { duration: 150, easing: Easing.in(Easing.quad) };

/** Chip for a `SelectionGroup` with `itemsDistribution="row"`. */
export function PBToggleButton<Item>({
  data: { title, leftItem },
  item,
  onPress,
  selected,
  disabled,
}: SelectionItemProps<Item, ChipData>) {
  const colors = useTheme();
  const { backgroundStyle, textStyle } = useToggleAnimation({
    selected,
    background: [colors.brandPale, SELECTED_BACKGROUND],
    text: [colors.text, colors.accent],
    timing: TIMING,
  });

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityState={{ selected, disabled }}
      aria-pressed={selected}
      disabled={disabled}
      hitSlop={4}
      onPress={() => onPress(item)}
      style={styles.container}
    >
      <HitArea hitSlop={4} />
      <Animated.View style={[styles.chip, backgroundStyle]}>
        {leftItem && <View style={styles.leftItem}>{leftItem}</View>}
        <Animated.Text numberOfLines={1} style={[styles.title, textStyle]}>
          {title}
        </Animated.Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'flex-start', maxWidth: '100%', marginEnd: 8, marginBottom: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderRadius: 999,
  },
  leftItem: { marginStart: -4, marginEnd: 8 },
  title: { ...PBTypography.Subheadline15Semibold, flexShrink: 1 },
});
