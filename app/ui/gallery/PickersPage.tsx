import dayjs from 'dayjs';
import { useState } from 'react';
import { Text } from 'react-native';
import { toDayKey } from '@/app/state/dates';
import {
  DatePicker,
  DateTimePicker,
  NumericPicker,
  WEIGHT_MAX,
  WEIGHT_MIN,
} from '@/app/ui/pickers';
import { Typography, useTheme } from '@/app/ui/theme';
import { GallerySection } from './GallerySection';

export function PickersPage() {
  const colors = useTheme();
  const [weight, setWeight] = useState(70.3);
  const [date, setDate] = useState(() => new Date());
  const text = [Typography.Body17Regular, { color: colors.text }];

  return (
    <>
      <GallerySection title="NumericPicker with tenths">
        <NumericPicker
          accessibilityLabel="Weight"
          isFractional
          minValue={WEIGHT_MIN}
          maxValue={WEIGHT_MAX}
          initialValue={weight}
          description="kg"
          onSelected={setWeight}
        />
        <Text style={text}>Picked: {weight}</Text>
      </GallerySection>
      <GallerySection title="DateTimePicker">
        <DateTimePicker
          accessibilityLabel="Time"
          minDate={dayjs().subtract(7, 'day').toDate()}
          maxDate={dayjs().add(1, 'day').toDate()}
          initialDate={date}
          onSelected={setDate}
        />
        <Text style={text}>Picked: {dayjs(date).format('D MMM HH:mm')}</Text>
      </GallerySection>
      <GallerySection title="DatePicker">
        <DatePicker
          accessibilityLabel="Day"
          minDay="1976-12-23"
          maxDay={toDayKey()}
          initialDay={toDayKey(date)}
          onSelected={day => setDate(new Date(`${day}T12:00:00`))}
        />
      </GallerySection>
    </>
  );
}
