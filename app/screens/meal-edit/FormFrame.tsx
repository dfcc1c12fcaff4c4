import { type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { ANDROID_SHEET_DETENT } from '@/app/ui/navigation/routes';

export interface FormFrameProps {
  paddingTop: number;
  children: ReactNode;
  /** Stays at the bottom, or right above the keyboard. */
  button: ReactNode;
}

const PADDING = 16;
const FIELD_ABOVE_KEYBOARD = 120;
const ROOM_FOR_BUTTON = 96;

/** A form that keeps its focused field and its button in sight. */
export function FormFrame({ paddingTop, children, button }: FormFrameProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // Android moves the sheet itself up by what is free above it.
  const risen = isAndroid() ? (1 - ANDROID_SHEET_DETENT) * (height - top) : 0;

  return (
    <View style={styles.fill}>
      <KeyboardAwareScrollView
        bottomOffset={FIELD_ABOVE_KEYBOARD}
        bounces={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={{
          padding: PADDING,
          paddingTop,
          paddingBottom: bottom + ROOM_FOR_BUTTON,
        }}
      >
        {children}
      </KeyboardAwareScrollView>
      <KeyboardStickyView
        offset={{ closed: -(bottom + PADDING), opened: risen - PADDING }}
        style={styles.button}
      >
        {button}
      </KeyboardStickyView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  button: { position: 'absolute', start: PADDING, end: PADDING, bottom: 0 },
});
