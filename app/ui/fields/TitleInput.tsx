import { type Ref } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';

interface TitleInputProps extends Pick<TextInputProps, 'onFocus' | 'onBlur' | 'style'> {
  ref?: Ref<TextInput>;
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  /** Called for the keyboard's "next" key. */
  onNext?: () => void;
}

/** Multiline input for a title that grows with its text. */
export function TitleInput({ placeholder, onNext, value, style, ...inputProps }: TitleInputProps) {
  const colors = useTheme();
  const textAlign = useIsRightToLeft() ? 'right' : 'left';

  return (
    <View style={style}>
      <View aria-hidden>
        <Text style={[styles.text, styles.measure]}>
          {/* Invisible, gives the input its height. The zero-width space keeps a trailing line. */}
          {`${value || placeholder}\u200B`}
        </Text>
      </View>
      <TextInput
        {...inputProps}
        accessibilityLabel={placeholder}
        // React Native Web needs this to call `onSubmitEditing` for a multiline input.
        blurOnSubmit
        multiline
        onSubmitEditing={onNext}
        placeholder={placeholder}
        placeholderTextColor={colors.textSecondary}
        returnKeyType={onNext ? 'next' : 'done'}
        scrollEnabled={false}
        selectionColor={colors.text}
        submitBehavior={onNext ? 'submit' : 'blurAndSubmit'}
        value={value}
        style={[styles.text, styles.input, { color: colors.text, textAlign }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  text: Typography.Title24Bold,
  measure: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, padding: 0, textAlignVertical: 'top' },
});
