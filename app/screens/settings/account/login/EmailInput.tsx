import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';

interface EmailInputProps extends Pick<TextInputProps, 'onFocus' | 'onBlur' | 'onSubmitEditing'> {
  value: string;
  inputRef: Ref<TextInput>;
  isFocused: boolean;
  hasError: boolean;
  onChangeText: (text: string) => void;
  onClear: () => void;
}

const useProgress = (isOn: boolean) =>
  useDerivedValue(() => withTiming(isOn ? 1 : 0, { duration: 123 }));

function useAnimations({ isFocused, hasError, value }: EmailInputProps) {
  const { C2, C11, C14, C43, C44 } = useTheme();
  const focus = useProgress(isFocused || hasError);
  const error = useProgress(hasError);
  const clear = useProgress(value !== '');

  return {
    frameStyle: useAnimatedStyle(() => ({
      backgroundColor:
        error.get() > 0
          ? interpolateColor(error.get(), [0, 1], [C2, C44])
          : interpolateColor(focus.get(), [0, 1], [C43, C2]),
      borderColor: interpolateColor(error.get(), [0, 1], [C11, C14]),
    })),
    clearStyle: useAnimatedStyle(() => ({ opacity: clear.get() })),
  };
}

export function EmailInput(props: EmailInputProps) {
  const { value, inputRef, onChangeText, onClear, onFocus, onBlur, onSubmitEditing } = props;
  const { t } = useTranslation();
  const { C3, C7 } = useTheme();
  const { frameStyle, clearStyle } = useAnimations(props);
  const textAlign = useIsRightToLeft() ? 'right' : 'left';

  return (
    <Animated.View style={[styles.frame, frameStyle]}>
      <TextInput
        ref={inputRef}
        accessibilityLabel={t('auth.emailPlaceholder')}
        placeholder={t('auth.emailPlaceholder')}
        placeholderTextColor={C7}
        selectionColor={C3}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        inputMode="email"
        returnKeyType="done"
        spellCheck={false}
        textContentType="emailAddress"
        value={value}
        onChangeText={onChangeText}
        onFocus={onFocus}
        onBlur={onBlur}
        onSubmitEditing={onSubmitEditing}
        style={[styles.input, { color: C3, textAlign }]}
      />
      <Animated.View style={[styles.clear, clearStyle]}>
        <IconButton
          Icon={Icons.px24.XmarkCircleFillDuotone}
          accessibilityLabel="Clear email"
          disabled={value === ''}
          onPress={onClear}
        />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 20, borderWidth: 1 },
  input: {
    ...Typography.Body17Regular,
    // A line's own height would put the text too high on iOS.
    lineHeight: undefined,
    minHeight: 62,
    paddingStart: 20,
    paddingEnd: 56,
    outlineWidth: 0,
  },
  clear: { position: 'absolute', end: 20, top: 0, bottom: 0, justifyContent: 'center' },
});
