/*
 * Draws one cell of the code, with a brand-coloured frame that fades in over the cell's border
 * while the cell is active.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Typography, useTheme } from '@/app/ui/theme';

export function CodeInputCell({ digit, isActive }: { digit?: string; isActive: boolean }) {
  const colors = useTheme();
  const activeStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isActive ? 1 : 0, { duration: 120 }),
  }));

  // Hidden from screen readers, because the label of the surrounding CodeInput already contains
  // the entered code.
  return (
    <View aria-hidden style={[styles.cell, { borderColor: colors.border }]}>
      <Animated.View style={[styles.active, { borderColor: colors.brand }, activeStyle]} />
      <Text style={[styles.digit, { color: colors.text }]}>{digit}</Text>
    </View>
  );
}

/**
 * The offsets of -1 put the active frame on top of the 1 wide border instead of inside it.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    minHeight: 64,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: {
    position: 'absolute',
    top: -1,
    bottom: -1,
    start: -1,
    end: -1,
    borderRadius: 16,
    borderWidth: 1.5,
  },
  digit: Typography.Title28Regular,
});
