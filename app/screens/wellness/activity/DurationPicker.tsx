import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SelectionIndicator } from '@/app/ui/pickers/SelectionIndicator';
import { MAX_FONT_SCALE } from '@/app/ui/pickers/WheelPickerItem';
import { ITEM_HEIGHT, type WheelItem, WheelPicker } from '@/app/ui/pickers';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

export const DEFAULT_DURATION_MINUTES = 30;

const createItems = (count: number, step: number): WheelItem<number>[] =>
  Array.from({ length: count }, (_, index) => ({
    title: String(index * step),
    value: index * step,
  }));

const HOURS = createItems(13, 1);
const MINUTES = createItems(12, 5);

export function DurationPicker({ onSelected }: { onSelected: (minutes: number) => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const duration = useRef({ hours: 0, minutes: DEFAULT_DURATION_MINUTES });

  function select(part: Partial<typeof duration.current>) {
    const { hours, minutes } = Object.assign(duration.current, part);
    onSelected(hours * 60 + minutes);
  }

  const hrs = t('physicalActivityDurationModal.hrs');
  const min = t('physicalActivityDurationModal.min');

  return (
    <View style={styles.picker}>
      <SelectionIndicator />
      <WheelPicker
        items={HOURS}
        initialValue={0}
        accessibilityLabel={hrs}
        alignItems="flex-end"
        itemTextStyle={[styles.number, styles.hours]}
        onSelected={({ value }) => select({ hours: value })}
        style={styles.wheel}
      />
      <WheelPicker
        items={MINUTES}
        initialValue={DEFAULT_DURATION_MINUTES}
        accessibilityLabel={min}
        alignItems="flex-start"
        itemTextStyle={[styles.number, styles.minutes]}
        onSelected={({ value }) => select({ minutes: value })}
        style={styles.wheel}
      />
      <View style={styles.units}>
        <FitText
          maxFontScale={MAX_FONT_SCALE}
          style={[styles.unit, styles.hoursUnit, { color: colors.textSecondary }]}
        >
          {hrs}
        </FitText>
        <FitText
          maxFontScale={MAX_FONT_SCALE}
          style={[styles.unit, styles.minutesUnit, { color: colors.textSecondary }]}
        >
          {min}
        </FitText>
      </View>
    </View>
  );
}

const UNIT_WIDTH = 48;
const NUMBER_WIDTH = 36;

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch', flexDirection: 'row', overflow: 'hidden' },
  // The first and last of the seven rows are transparent.
  wheel: { height: 5 * ITEM_HEIGHT },
  number: { ...Typography.Title20Semibold, width: NUMBER_WIDTH, textAlign: 'center' },
  hours: { marginEnd: UNIT_WIDTH },
  minutes: { marginStart: 8 },
  units: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: '50%',
    height: ITEM_HEIGHT,
    marginTop: -ITEM_HEIGHT / 2,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  unit: { ...Typography.Body17Regular, position: 'absolute' },
  hoursUnit: { end: '50%', width: UNIT_WIDTH - 6 },
  minutesUnit: { start: '50%', marginStart: 8 + NUMBER_WIDTH + 6 },
});
