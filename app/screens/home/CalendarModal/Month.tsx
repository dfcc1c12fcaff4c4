import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useFormatDate } from '@/app/ui/useFormatDate';
import { useCalendarModalStyles } from './CalendarModal.styles';
import { getWeeks } from './months';

interface DayProps {
  selectedDate: string;
  today: string;
  onDayPress: (day: string) => void;
}

/** Remembered: while months are leafed through, those in sight stay as they are. */
export const Month = memo(function Month({ month, ...dayProps }: DayProps & { month: number }) {
  const styles = useCalendarModalStyles();

  return getWeeks(month).map((week, index) => (
    <View key={index} style={styles.week}>
      {week.map((day, weekday) => (
        <View key={weekday} style={styles.dayCell}>
          {day && <Day day={day} {...dayProps} />}
        </View>
      ))}
    </View>
  ));
});

function Day({ day, selectedDate, today, onDayPress }: DayProps & { day: string }) {
  const styles = useCalendarModalStyles();
  const formatDate = useFormatDate();
  const isToday = day === today;
  const isSelected = day === selectedDate;
  const isToCome = day > today;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={formatDate(day, 'dddd, D MMMM')}
      aria-selected={isSelected}
      disabled={isToCome}
      onPress={() => onDayPress(day)}
      style={[
        styles.day,
        isSelected && styles.selected,
        isSelected && isToday && styles.selectedToday,
      ]}
    >
      <Text
        style={[
          styles.dayText,
          isToCome && styles.toCome,
          (isToday || isSelected) && styles.todaysText,
          isToday && isSelected && styles.selectedTodayText,
        ]}
      >
        {Number(day.slice(-2))}
      </Text>
    </Pressable>
  );
}
