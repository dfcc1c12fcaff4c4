import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { round } from '@/app/state/formulas/MathUtils';
import { ScalablePress } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useMacroInputStyles } from './MacroInput.styles';
import { moveCaretToEnd } from './moveCaretToEnd';
import { sanitizeNumberInput } from './numberText';
import { useMacroInputAnimation } from './useMacroInputAnimation';

export interface MacroInputHandle {
  /** Puts another number into the field. It isn't reported. */
  setValue: (text: string) => void;
  focus: () => void;
  hasError: boolean;
  /** With all its decimals, of which the field shows one, until the person types. */
  value: string;
}

interface MacroInputProps {
  ref?: Ref<MacroInputHandle>;
  /** Names the field to a screen reader. */
  accessibilityLabel: string;
  /** Stands before the box. */
  children?: ReactNode;
  /** Read once. */
  initialValue?: number;
  /** The unit. */
  postfix?: string;
  decimalAllowed?: boolean;
  validate?: (text: string) => boolean;
  /** Gets what is typed as long as it is valid, and nothing when the field is emptied. */
  onChangeValue: (text?: string) => void;
  editable?: boolean;
  /** Otherwise an emptied field counts as 0. */
  canBeUndefined?: boolean;
  /** Moves on from the keyboard. Without it the keyboard closes. */
  onNext?: () => void;
}

const SWEEP_COLORS = [
  'rgba(255, 255, 255, 0)',
  'rgba(235, 235, 235, 1)',
  'rgba(255, 255, 255, 0)',
] as const;

/** A row of a form that takes one number. */
export function MacroInput({
  ref,
  accessibilityLabel,
  children,
  initialValue,
  postfix,
  decimalAllowed = true,
  validate = () => true,
  onChangeValue,
  editable = true,
  canBeUndefined = true,
  onNext,
}: MacroInputProps) {
  const colors = useTheme();
  const styles = useMacroInputStyles();
  const input = useRef<TextInput>(null);
  const write = (value: string) => value && String(round(Number(value), decimalAllowed ? 1 : 0));

  const [value, setValue] = useState(() => initialValue?.toString() ?? '');
  const [text, setText] = useState(() => write(value));
  const [hasError, setHasError] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const isEmpty = text === '' && !isFocused;
  const { boxStyle, contentStyle, sweepStyle, playSweep } = useMacroInputAnimation({
    isFocused,
    hasError,
    isEmpty,
    editable,
  });

  useImperativeHandle(ref, () => ({
    setValue(next) {
      setValue(next);
      setText(write(next));
      setHasError(!validate(next));
      if (!isFocused) playSweep();
    },
    focus: () => input.current?.focus(),
    hasError,
    value,
  }));

  function handleChangeText(typed: string) {
    const next = sanitizeNumberInput(typed, decimalAllowed);
    if (next === undefined) return;
    const isValid = next === '' || validate(next);
    setText(next);
    setValue(next);
    setHasError(!isValid);
    if (next === '') onChangeValue(canBeUndefined ? undefined : '0');
    else if (isValid) onChangeValue(next);
  }

  function handleFocus() {
    Haptics.tap();
    setFocused(true);
    moveCaretToEnd(input.current, text);
  }

  function handleBlur() {
    setFocused(false);
    const left = text === '' && !canBeUndefined ? '0' : text.replace(/\.$/, '');
    if (left === text) return;
    setText(left);
    setValue(left);
  }

  return (
    <View style={styles.row}>
      <View style={styles.label}>{children}</View>
      <ScalablePress disabled={!editable}>
        <Animated.View style={[styles.box, boxStyle]}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            disabled={!editable}
            onPress={() => input.current?.focus()}
            style={styles.press}
          >
            <Animated.View style={[styles.content, contentStyle]}>
              {/* The first press is the box's, wherever it falls; later ones place the caret. */}
              <View style={{ pointerEvents: isFocused ? 'auto' : 'none' }}>
                <View aria-hidden>
                  <Text numberOfLines={1} style={styles.measure}>
                    {text}
                  </Text>
                </View>
                <TextInput
                  ref={input}
                  accessibilityLabel={accessibilityLabel}
                  autoCapitalize="none"
                  autoCorrect={false}
                  cursorColor={colors.text}
                  editable={editable}
                  keyboardType={decimalAllowed ? 'decimal-pad' : 'number-pad'}
                  onBlur={handleBlur}
                  onChangeText={handleChangeText}
                  onFocus={handleFocus}
                  onSubmitEditing={onNext}
                  returnKeyType={onNext ? 'next' : 'done'}
                  selectionColor={colors.text}
                  spellCheck={false}
                  submitBehavior={onNext ? 'submit' : 'blurAndSubmit'}
                  value={text}
                  style={styles.input}
                />
              </View>
              {postfix && (
                <Text pointerEvents="none" style={styles.postfix}>
                  {postfix}
                </Text>
              )}
            </Animated.View>
          </Pressable>
          {isEmpty && (
            <View pointerEvents="none" style={styles.plus}>
              <Icons.px24.Plus fill={colors.text} />
            </View>
          )}
          <Animated.View pointerEvents="none" style={[styles.sweep, sweepStyle]}>
            <LinearGradient colors={SWEEP_COLORS} style={{ flex: 1 }} />
          </Animated.View>
        </Animated.View>
      </ScalablePress>
    </View>
  );
}
