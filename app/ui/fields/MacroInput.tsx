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
  /** Sets the value without calling `onChangeValue`. */
  setValue: (text: string) => void;
  focus: () => void;
  hasError: boolean;
  /** Unrounded until the user edits it. The field shows at most one decimal. */
  value: string;
}

interface MacroInputProps {
  ref?: Ref<MacroInputHandle>;
  accessibilityLabel: string;
  /** Label in front of the input. */
  children?: ReactNode;
  /** Read only on mount. */
  initialValue?: number;
  /** Unit. */
  postfix?: string;
  decimalAllowed?: boolean;
  validate?: (text: string) => boolean;
  /** Called with valid input, and with `undefined` when the field is cleared. */
  onChangeValue: (text?: string) => void;
  editable?: boolean;
  /** If false, an empty field counts as 0. */
  canBeUndefined?: boolean;
  /** Called for the keyboard's "next" key. Without it, the keyboard closes. */
  onNext?: () => void;
}

const SWEEP_COLORS = [
  'rgba(255, 255, 255, 0)',
  'rgba(235, 235, 235, 1)',
  'rgba(255, 255, 255, 0)',
] as const;

/** Form row with a number input. */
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
  const formatValue = (value: string) =>
    value && String(round(Number(value), decimalAllowed ? 1 : 0));

  const [value, setValue] = useState(() => initialValue?.toString() ?? '');
  const [text, setText] = useState(() => formatValue(value));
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
      setText(formatValue(next));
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
    const nextValue = formatValue(next);
    const isValid = next === '' || validate(nextValue);
    setText(next);
    setValue(nextValue);
    setHasError(!isValid);
    if (next === '') onChangeValue(canBeUndefined ? undefined : '0');
    else if (isValid) onChangeValue(nextValue);
  }

  function handleFocus() {
    Haptics.tap();
    setFocused(true);
    moveCaretToEnd(input.current, text);
  }

  function handleBlur() {
    setFocused(false);
    const completed = text === '' && !canBeUndefined ? '0' : formatValue(text);
    if (completed === text) return;
    setText(completed);
    setValue(completed);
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
            style={styles.pressable}
          >
            <Animated.View style={[styles.content, contentStyle]}>
              {/* The first press only focuses the field; later ones place the caret. */}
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
            <View pointerEvents="none" style={styles.plusIcon}>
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
