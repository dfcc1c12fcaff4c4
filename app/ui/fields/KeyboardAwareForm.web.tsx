import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useKeyboardAvoidingStyle } from '@/app/ui/sheets/useKeyboardAvoidingStyle';
import { type KeyboardAwareFormProps } from './KeyboardAwareForm';
import { TopFade } from './TopFade';

/** Browsers scroll to the focused field themselves. */
export function KeyboardAwareForm({
  paddingTop,
  heightBelow,
  hasTopFade = true,
  children,
  button,
}: KeyboardAwareFormProps) {
  return (
    <Animated.View style={[styles.fill, useKeyboardAvoidingStyle(heightBelow)]}>
      <View style={styles.fill}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={scrollPadding}
          contentContainerStyle={[styles.content, !!button && styles.aboveButton, { paddingTop }]}
        >
          {children}
        </ScrollView>
        {hasTopFade && <TopFade />}
        {button && <View style={styles.button}>{button}</View>}
      </View>
    </Animated.View>
  );
}

const BUTTON_AREA_HEIGHT = 96;

/** Scrolls a focused field clear of the close button and the submit button. */
const scrollPadding = {
  scrollPaddingTop: 60,
  scrollPaddingBottom: BUTTON_AREA_HEIGHT,
} as ViewStyle;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, padding: 16 },
  aboveButton: { paddingBottom: BUTTON_AREA_HEIGHT },
  button: { position: 'absolute', start: 16, end: 16, bottom: 16 },
});
