import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toDayKey } from '@/app/state/dates';
import { Typography } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/useFormatDate';
import { SelectionBand } from './SelectionBand';
import { ITEM_HEIGHT, WheelPicker } from './WheelPicker';

interface DatePickerProps {
  /** Day keys, both included. */
  minDay: string;
  maxDay: string;
  initialDay: string;
  /** Called whenever a wheel is let go, with the day on which all come to rest. */
  onSelected: (day: string) => void;
}

const ROWS = 7;
/** The outermost two rows have turned out of sight. */
const HEIGHT = (ROWS - 2) * ITEM_HEIGHT;

const range = (from: number, to: number, toTitle: (value: number) => string) =>
  Array.from({ length: to - from + 1 }, (_, at) => ({
    title: toTitle(from + at),
    value: from + at,
  }));

/** Day, month and year on wheels, which turn back when they leave the allowed time. */
export function DatePicker({ minDay, maxDay, initialDay, onSelected }: DatePickerProps) {
  const formatDate = useFormatDate();
  const [date, setDate] = useState(() => dayjs(initialDay));

  function select(next: Dayjs) {
    const day = [minDay, toDayKey(next), maxDay].sort()[1] ?? maxDay;
    setDate(dayjs(day));
    onSelected(day);
  }

  const wheels = [
    {
      unit: 'day',
      items: range(1, date.daysInMonth(), String),
      value: date.date(),
      // The 31st stays in its month when the others turn: the date library ends it with the month.
      turn: (day: number) => date.date(day),
      style: styles.narrow,
    },
    {
      unit: 'month',
      items: range(0, 11, month => formatDate(dayjs('2000-01-01').month(month), 'MMMM')),
      value: date.month(),
      turn: (month: number) => date.month(month),
      style: styles.wide,
    },
    {
      unit: 'year',
      items: range(dayjs(minDay).year(), dayjs(maxDay).year(), String),
      value: date.year(),
      turn: (year: number) => date.year(year),
      style: styles.narrow,
    },
  ];
  const written = formatDate('2001-10-22', 'D MMMM YYYY');
  const isYearFirst = written.indexOf('2001') < written.indexOf('22');

  return (
    <View style={styles.row}>
      <SelectionBand />
      {(isYearFirst ? [...wheels].reverse() : wheels).map(({ unit, items, value, turn, style }) => (
        <WheelPicker
          key={unit}
          items={items}
          value={value}
          onSelected={item => select(turn(item.value))}
          itemsVisible={ROWS}
          itemTextStyle={Typography.Title20Semibold}
          style={[styles.wheel, style]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    overflow: 'hidden',
  },
  wheel: { height: HEIGHT },
  narrow: { flexGrow: 1 },
  wide: { flexGrow: 2 },
});
