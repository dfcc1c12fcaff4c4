import { type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { isAndroid } from '@/platform/os';
import { PressableScale } from '@/app/ui/buttons';
import { sanitizeDigits, useAutoFocus } from '@/app/ui/fields';
import { leftToRight } from '@/app/ui/theme';
import { CodeInputCell } from './CodeInputCell';

interface CodeInputProps extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  value: string;
  inputRef: RefObject<TextInput | null>;
  length: number;
  /** False once the keyboard is closed, even if the input keeps the focus. */
  isFocused: boolean;
  onChangeText: (code: string) => void;
}

/** Displays the digits in cells, with a hidden text input underneath. */
export function CodeInput({
  value,
  inputRef: input,
  length,
  isFocused,
  onChangeText,
  ...events
}: CodeInputProps) {
  const { t } = useTranslation();
  useAutoFocus(input);

  function focusInput() {
    // Android doesn't reopen the keyboard for an input that still has the focus.
    if (isAndroid() && input.current?.isFocused() && !isFocused) {
      input.current.blur();
      setTimeout(() => input.current?.focus());
    } else {
      input.current?.focus();
    }
  }

  return (
    <View style={styles.container}>
      <TextInput
        ref={input}
        accessibilityLabel={t('auth.codeTitle')}
        autoCapitalize="none"
        autoComplete="one-time-code"
        autoCorrect={false}
        caretHidden
        contextMenuHidden
        importantForAutofill="yes"
        inputMode="numeric"
        spellCheck={false}
        textContentType="oneTimeCode"
        value={value}
        onChangeText={text => onChangeText(sanitizeDigits(text, length))}
        {...events}
        style={styles.input}
      />
      <PressableScale
        accessibilityLabel={`${t('auth.codeTitle')} ${value}`.trim()}
        // Keyboard users focus the text input instead.
        tabIndex={-1}
        onPress={focusInput}
        scaleValue={1}
        style={[styles.cells, leftToRight]}
      >
        {Array.from({ length }, (_, index) => (
          <CodeInputCell
            key={index}
            digit={value[index]}
            isActive={isFocused && index === Math.min(value.length, length - 1)}
          />
        ))}
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: 4 },
  container: { alignSelf: 'center', width: '100%', maxWidth: 308 },
  // Mobile browsers zoom in on inputs with a font size below 16.
  input: {
    position: 'absolute',
    width: 1,
    height: 1,
    padding: 0,
    fontSize: 16,
    opacity: 0,
    pointerEvents: 'none',
  },
});
