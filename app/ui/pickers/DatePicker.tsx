import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { toDayKey } from '@/app/state/dates';
import { Typography } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { dateWheelStyles, createNumberItems } from './dateWheels';
import { SelectionIndicator } from './SelectionIndicator';
import { WheelPicker } from './WheelPicker';

interface DatePickerProps {
  /** Label of the date, for screen readers. */
  accessibilityLabel: string;
  /** Day keys, inclusive. */
  minDay: string;
  maxDay: string;
  initialDay: string;
  /** Called with the new day whenever the user releases a wheel. */
  onSelected: (day: string) => void;
}

/** Date picker with wheels. Dates outside the range snap back to its limits. */
export function DatePicker({
  accessibilityLabel,
  minDay,
  maxDay,
  initialDay,
  onSelected,
}: DatePickerProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const formatDate = useFormatDate();
  const [date, setDate] = useState(() => dayjs(initialDay));

  /** Selecting a month that is still in the future selects that of the previous year. */
  function getDateInMonth(month: number) {
    const next = date.month(month);
    return toDayKey(next) > maxDay ? next.subtract(1, 'year') : next;
  }

  function select(next: Dayjs) {
    // The middle one of the sorted days is within the range.
    const day = [minDay, toDayKey(next), maxDay].sort()[1] ?? maxDay;
    setDate(dayjs(day));
    onSelected(day);
  }

  const wheels = [
    {
      unit: 'day' as const,
      items: createNumberItems(1, date.daysInMonth(), String),
      value: date.date(),
      // `dayjs` limits the day to the length of the selected month.
      getDate: (day: number) => date.date(day),
      style: styles.narrow,
    },
    {
      unit: 'month' as const,
      items: createNumberItems(0, 11, month =>
        formatDate(dayjs('2000-01-01').month(month), 'MMMM'),
      ),
      value: date.month(),
      getDate: getDateInMonth,
      style: styles.wide,
    },
    {
      unit: 'year' as const,
      items: createNumberItems(dayjs(minDay).year(), dayjs(maxDay).year(), String),
      value: date.year(),
      getDate: (year: number) => date.year(year),
      style: styles.narrow,
    },
  ];
  const sampleDate = formatDate('2001-10-22', 'D MMMM YYYY');
  const isYearFirst = sampleDate.indexOf('2001') < sampleDate.indexOf('22');

  return (
    <View style={dateWheelStyles.row}>
      <SelectionIndicator />
      {(isYearFirst ? [...wheels].reverse() : wheels).map(
        ({ unit, items, value, getDate, style }) => (
          <WheelPicker
            key={unit}
            accessibilityLabel={joinLabel(t(`accessibility.wheels.${unit}`), accessibilityLabel)}
            accessibilityValueText={formatDate(date, 'D MMMM YYYY')}
            items={items}
            value={value}
            onSelected={item => select(getDate(item.value))}
            adjustsFontSizeToFit={unit === 'month'}
            itemTextStyle={Typography.Title20Semibold}
            style={[dateWheelStyles.wheel, style]}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  narrow: { flexGrow: 1 },
  wide: { flexGrow: 2 },
});
