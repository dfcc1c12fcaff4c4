import { StyleSheet, TextInput } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import { type ReanimatedTextProps } from './ReanimatedText.types';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** Shows a shared value without re-rendering. The UI thread can only update a `TextInput`. */
export function ReanimatedText({ text, style, pointerEvents = 'none' }: ReanimatedTextProps) {
  const animatedProps = useAnimatedProps(() => {
    const shown = String(text.get());
    return { text: shown, value: shown };
  });

  return (
    <AnimatedTextInput
      accessibilityRole="text"
      editable={false}
      scrollEnabled={false}
      underlineColorAndroid="transparent"
      pointerEvents={pointerEvents}
      style={[styles.text, style]}
      animatedProps={animatedProps}
    />
  );
}

const styles = StyleSheet.create({ text: { padding: 0 } });
