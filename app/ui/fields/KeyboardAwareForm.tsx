import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller';
import { TopFade } from './TopFade';

export interface KeyboardAwareFormProps {
  paddingTop: number;
  /** Safe area at the bottom of the form. */
  bottomInset?: number;
  /** Height between the form and the bottom of the window, which the keyboard covers first. */
  heightBelow?: number;
  /** Fades out scrolled content behind a close button at the top. */
  hasTopFade?: boolean;
  children: ReactNode;
  /** Stays at the bottom or above the keyboard. */
  button?: ReactNode;
}

const PADDING = 16;
/** Distance between the focused field and the keyboard, with space for the button. */
const KEYBOARD_OFFSET = 120;
const BUTTON_AREA_HEIGHT = 96;

/** Scrollable form that keeps the focused field and the button above the keyboard. */
export function KeyboardAwareForm({
  paddingTop,
  bottomInset = 0,
  heightBelow = 0,
  hasTopFade = true,
  children,
  button,
}: KeyboardAwareFormProps) {
  return (
    <View style={styles.fill}>
      <KeyboardAwareScrollView
        bottomOffset={KEYBOARD_OFFSET}
        bounces={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={{
          flexGrow: 1,
          padding: PADDING,
          paddingTop,
          paddingBottom: bottomInset + (button ? BUTTON_AREA_HEIGHT : PADDING),
        }}
      >
        {children}
      </KeyboardAwareScrollView>
      {hasTopFade && <TopFade />}
      {button && (
        <KeyboardStickyView
          offset={{ closed: -(bottomInset + PADDING), opened: heightBelow - PADDING }}
          style={styles.button}
        >
          {button}
        </KeyboardStickyView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  button: { position: 'absolute', start: PADDING, end: PADDING, bottom: 0 },
});
