import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutoSizeText } from '@/app/ui/text';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { SelectionIndicator } from './SelectionIndicator';
import { WheelPicker } from './WheelPicker';
import { MAX_FONT_SCALE } from './WheelPickerItem';

interface NumericPickerProps {
  /** Label of the number, for screen readers. */
  accessibilityLabel: string;
  minValue: number;
  maxValue: number;
  initialValue?: number;
  onSelected: (value: number) => void;
  step?: number;
  /** Adds a wheel for the first decimal. */
  isFractional?: boolean;
  /** Unit. */
  description?: string;
  itemsVisible?: number;
  style?: StyleProp<ViewStyle>;
}

const toItem = (value: number) => ({ title: String(value), value });

const TENTHS = Array.from({ length: 10 }, (_, digit) => toItem(digit));

/** Splits a number into its integer part and first decimal. */
function splitNumber(value = 0) {
  const [integer = '0', decimals = '0'] = String(value).split('.');
  return { integer: Number(integer), tenths: Number(decimals[0]) };
}

/** Number picker with one wheel, or two for decimals. */
export function NumericPicker({
  accessibilityLabel,
  minValue,
  maxValue,
  initialValue,
  onSelected,
  step = 1,
  isFractional = false,
  description,
  itemsVisible,
  style,
}: NumericPickerProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const min = Math.round(minValue);
  const stepsCount = Math.ceil((Math.round(maxValue) - min) / step);
  const integers = Array.from({ length: stepsCount + 1 }, (_, index) => toItem(min + index * step));
  const [shown, setShown] = useState(() => {
    const { integer, tenths } = splitNumber(initialValue);
    // Starts at the first item if the initial value isn't available.
    return { integer: integers.some(({ value }) => value === integer) ? integer : min, tenths };
  });

  const formatNumber = ({ integer, tenths }: typeof shown) =>
    isFractional ? `${integer}.${tenths}` : String(integer);

  function select(changes: Partial<typeof shown>) {
    const next = { ...shown, ...changes };
    setShown(next);
    // Parsing avoids floating-point errors such as 70.30000000000001.
    onSelected(Number(formatNumber(next)));
  }

  const accessibilityValueText = [formatNumber(shown), description].filter(Boolean).join(' ');

  return (
    <View style={[styles.row, leftToRight, style]}>
      <SelectionIndicator description={description} />
      <WheelPicker
        accessibilityLabel={accessibilityLabel}
        accessibilityValueText={accessibilityValueText}
        items={integers}
        initialValue={shown.integer}
        alignItems={isFractional ? 'flex-end' : 'center'}
        itemsVisible={itemsVisible}
        onSelected={({ value }) => select({ integer: value })}
      />
      {isFractional && (
        <>
          <View aria-hidden>
            <AutoSizeText
              maxFontScale={MAX_FONT_SCALE}
              style={[styles.point, { color: colors.text }]}
            >
              .
            </AutoSizeText>
          </View>
          <WheelPicker
            accessibilityLabel={joinLabel(t('accessibility.wheels.tenths'), accessibilityLabel)}
            accessibilityValueText={accessibilityValueText}
            items={TENTHS}
            initialValue={shown.tenths}
            alignItems="flex-start"
            itemsVisible={itemsVisible}
            onSelected={({ value }) => select({ tenths: value })}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Numbers are ordered left to right in every language.
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
  },
  point: { ...Typography.Title28Bold, width: 36, textAlign: 'center' },
});
