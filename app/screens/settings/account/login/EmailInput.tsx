/*
 * Shows the email field of the login screen, with a frame that changes colour and a button that
 * clears the text. It keeps no state of its own: the text, focus and error come from the parent,
 * and edits go back through callbacks. useAnimations turns those three values into the animated
 * styles.
 */
import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';

interface EmailInputProps extends Pick<TextInputProps, 'onFocus' | 'onBlur' | 'onSubmitEditing'> {
  value: string;
  inputRef: Ref<TextInput>;
  isFocused: boolean;
  /**
   * Takes priority over isFocused: a focused field with an error still gets the invalid
   * background.
   */
  hasError: boolean;
  onChangeText: (text: string) => void;
  onClear: () => void;
}

const FADE = { duration: 123 };

function useAnimations({
  isFocused,
  hasError,
  value,
}: Pick<EmailInputProps, 'isFocused' | 'hasError' | 'value'>) {
  const colors = useTheme();
  // Used only without an error, so focus alone changes the background but not the border.
  const defaultColor = isFocused ? colors.card : colors.field;
  // The clear button stays mounted and only turns transparent when the field is empty. That is why
  // it also has to be disabled then, or an invisible button would still react to presses.
  return {
    frameStyle: useAnimatedStyle(() => ({
      backgroundColor: withTiming(hasError ? colors.fieldInvalid : defaultColor, FADE),
      borderColor: withTiming(hasError ? colors.danger : colors.border, FADE),
    })),
    clearButtonStyle: useAnimatedStyle(() => ({ opacity: withTiming(value ? 1 : 0, FADE) })),
  };
}

/**
 * The rest props, which are onChangeText and the focus, blur and submit events, go to the
 * TextInput as they are.
 */
export function EmailInput({
  value,
  inputRef,
  isFocused,
  hasError,
  onClear,
  ...field
}: EmailInputProps) {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const colors = useTheme();
  // Follows the layout direction, because an address in Latin letters could otherwise align to the
  // left in a right-to-left layout.
  const textAlign = useIsRightToLeft() ? 'right' : 'left';
  const { frameStyle, clearButtonStyle } = useAnimations({ isFocused, hasError, value });

  return (
    <Animated.View style={[styles.frame, frameStyle]}>
      <TextInput
        ref={inputRef}
        accessibilityLabel={t('auth.emailPlaceholder')}
        placeholder={t('auth.emailPlaceholder')}
        placeholderTextColor={colors.textSecondary}
        selectionColor={colors.text}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        inputMode="email"
        returnKeyType="done"
        spellCheck={false}
        textContentType="emailAddress"
        value={value}
        {...field}
        style={[styles.input, { color: colors.text, textAlign }]}
      />
      <Animated.View style={[styles.clear, clearButtonStyle]}>
        <IconButton
          Icon={Icons.px24.XmarkCircleFillDuotone}
          accessibilityLabel={`${t('accessibility.deleteLabel')}${colon}${value}`}
          disabled={value === ''}
          onPress={onClear}
        />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The end padding of 56 keeps long addresses from running under the clear button. The button sits
 * 20 from the end, which leaves 36 for its width.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 20, borderWidth: 1 },
  input: {
    ...Typography.Body17Regular,
    // A fixed line height would misalign the text on iOS.
    lineHeight: undefined,
    minHeight: 62,
    paddingStart: 20,
    paddingEnd: 56,
    outlineWidth: 0,
  },
  clear: { position: 'absolute', end: 20, top: 0, bottom: 0, justifyContent: 'center' },
});
