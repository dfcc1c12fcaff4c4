import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { PBTypography, useTheme } from '@/app/ui/theme';

interface DevRowButtonProps {
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function DevRowButton({ title, onPress, style }: DevRowButtonProps) {
  const colors = useTheme();
  const [isPressed, setPressed] = useState(false);
  const opacity = useDerivedValue(() => withTiming(isPressed ? 0.7 : 1, { duration: 150 }));
  const contentStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={{ left: 16, right: 16 }}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[styles.row, style]}
    >
      <Animated.View style={[styles.content, contentStyle]}>
        <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, alignSelf: 'stretch', justifyContent: 'center' },
  content: { flexDirection: 'row' },
  title: { ...PBTypography.Headline17Medium, flex: 1, marginVertical: 6 },
});
