import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { Typography, useTheme } from '@/app/ui/theme';

interface PasswordInputProps {
  value: string;
  onChangeText: (value: string) => void;
  onSubmit: () => void;
}

export function PasswordInput({ value, onChangeText, onSubmit }: PasswordInputProps) {
  const colors = useTheme();
  const [isFocused, setFocused] = useState(false);
  const focus = useDerivedValue(() => withTiming(isFocused ? 1 : 0, { duration: 150 }));
  const frameStyle = useAnimatedStyle(() => ({
    borderColor: interpolateColor(focus.get(), [0, 1], [colors.border, colors.dark]),
  }));

  return (
    <Animated.View style={[styles.frame, { backgroundColor: colors.card }, frameStyle]}>
      <TextInput
        autoFocus
        secureTextEntry
        accessibilityLabel="Enter password"
        placeholder="Enter password"
        placeholderTextColor={colors.textSecondary}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        submitBehavior="submit"
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.input, { color: colors.text }]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 20 },
  input: {
    ...Typography.Body17Regular,
    height: 56,
    paddingHorizontal: 16,
    textAlign: 'center',
    outlineWidth: 0,
  },
});
