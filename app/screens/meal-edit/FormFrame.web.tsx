import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useKeyboardLift } from '@/app/ui/sheets/useKeyboardLift';
import { type FormFrameProps } from './FormFrame';

/** Browsers bring a focused field into sight by themselves. */
export function FormFrame({ paddingTop, children, button }: FormFrameProps) {
  return (
    <Animated.View style={[styles.fill, useKeyboardLift()]}>
      <View style={styles.fill}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingTop }]}
        >
          {children}
        </ScrollView>
        <View style={styles.button}>{button}</View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 96 },
  button: { position: 'absolute', start: 16, end: 16, bottom: 16 },
});
