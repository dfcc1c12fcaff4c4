import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { toDayKey } from '@/app/state/dates';
import { leftToRight, Typography } from '@/app/ui/theme';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { dateWheelStyles, createNumberItems } from './dateWheels';
import { SelectionIndicator } from './SelectionIndicator';
import { type WheelItem, WheelPicker } from './WheelPicker';

interface DateTimePickerProps {
  /** Label of the time, for screen readers. */
  accessibilityLabel: string;
  minDate?: Date;
  maxDate?: Date;
  initialDate: Date;
  /** Called with the new time whenever the user releases a wheel. */
  onSelected: (date: Date) => void;
}

const HALF_DAY_HOURS = 12;

const twoDigits = (value: number) => String(value).padStart(2, '0');

const MINUTES = createNumberItems(0, 59, twoDigits);
const HOURS_24 = createNumberItems(0, 23, twoDigits);
const HOURS_12 = createNumberItems(0, HALF_DAY_HOURS - 1, hour => String(hour || HALF_DAY_HOURS));

/** Times outside the range snap back to its limits. Without a range, only the time can be changed. */
export function DateTimePicker({
  accessibilityLabel,
  minDate,
  maxDate,
  initialDate,
  onSelected,
}: DateTimePickerProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const formatDate = useFormatDate();
  const [date, setDate] = useState(() => dayjs(initialDate));
  const is12HourClock = !getDeviceSettings().uses24hourClock;

  const firstDay = dayjs(minDate).startOf('day');
  const daysCount = dayjs(maxDate).startOf('day').diff(firstDay, 'day', true);
  const today = useTodayDate();
  const days: WheelItem<string>[] = Array.from(
    { length: Math.round(daysCount) + 1 },
    (_, index) => {
      const day = toDayKey(firstDay.add(index, 'day'));
      return { title: day === today ? t('today') : formatDate(day, 'ddd, D MMM'), value: day };
    },
  );
  // Uses 9:00 and 15:00, since some languages have separate names for noon and midnight.
  const dayPeriods = [0, HALF_DAY_HOURS].map(hour => ({
    title: formatDate(date.hour(hour ? 15 : 9), 'A'),
    value: hour,
  }));

  function select(next: Dayjs) {
    const rounded = next.startOf('minute');
    const allowed = minDate && rounded.isBefore(minDate) ? dayjs(minDate) : rounded;
    const picked = maxDate && allowed.isAfter(maxDate) ? dayjs(maxDate) : allowed;
    setDate(picked);
    onSelected(picked.toDate());
  }

  const dayPeriod = date.hour() < HALF_DAY_HOURS ? 0 : HALF_DAY_HOURS;
  const shownDay = days.length > 1 && days.find(({ value }) => value === toDayKey(date))?.title;
  const shownTime = formatDate(date, DateTimeStrings.getTimeFormat());
  const getWheelProps = (part: 'day' | 'hour' | 'minute' | 'dayPeriod') => ({
    accessibilityLabel: joinLabel(t(`accessibility.wheels.${part}`), accessibilityLabel),
    accessibilityValueText: joinLabel(shownDay, shownTime),
    itemTextStyle: SCREEN_WIDTH < 360 ? Typography.Body17Semibold : Typography.Title20Semibold,
    style: dateWheelStyles.wheel,
  });

  return (
    <View style={dateWheelStyles.row}>
      <SelectionIndicator />
      {days.length > 1 && (
        <WheelPicker
          {...getWheelProps('day')}
          adjustsFontSizeToFit
          items={days}
          value={toDayKey(date)}
          onSelected={({ value }) => select(dayjs(value).hour(date.hour()).minute(date.minute()))}
          style={[dateWheelStyles.wheel, styles.days]}
        />
      )}
      <View style={[styles.time, is12HourClock && styles.timeWithDayPeriod]}>
        {/* Hours and minutes are ordered left to right in every language. */}
        <View style={[styles.clock, leftToRight]}>
          <WheelPicker
            {...getWheelProps('hour')}
            items={is12HourClock ? HOURS_12 : HOURS_24}
            value={is12HourClock ? date.hour() - dayPeriod : date.hour()}
            onSelected={({ value }) => select(date.hour(is12HourClock ? dayPeriod + value : value))}
          />
          <WheelPicker
            {...getWheelProps('minute')}
            items={MINUTES}
            value={date.minute()}
            onSelected={({ value }) => select(date.minute(value))}
          />
        </View>
        {is12HourClock && (
          <WheelPicker
            {...getWheelProps('dayPeriod')}
            adjustsFontSizeToFit
            items={dayPeriods}
            value={dayPeriod}
            onSelected={({ value }) => select(date.hour((date.hour() % HALF_DAY_HOURS) + value))}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  days: { flexGrow: 1.4 },
  time: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  timeWithDayPeriod: { flexGrow: 1.3 },
  clock: { flexGrow: 1.6, flexBasis: 0, flexDirection: 'row' },
});
