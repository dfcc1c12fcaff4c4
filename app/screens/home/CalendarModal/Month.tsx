import { memo, type Ref } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useCalendarModalStyles } from './CalendarModal.styles';
import { getWeeks } from './months';

interface MonthProps {
  month: number;
  selectedDate: string;
  today: string;
  /** They can be chosen like those that have been. */
  daysAhead: string[];
  /** Neighbours lie ready beside the sheet, out of the keyboard's reach. */
  isInSight: boolean;
  /** Of the selected day. */
  chosenRef: Ref<View>;
  onDayPress: (day: string) => void;
}

/** Remembered: while months are leafed through, those in sight stay as they are. */
export const Month = memo(function Month({
  month,
  selectedDate,
  today,
  daysAhead,
  isInSight,
  chosenRef,
  onDayPress,
}: MonthProps) {
  const styles = useCalendarModalStyles();
  const formatDate = useFormatDate();

  const isFutureDay = (day: string) => day > today && !daysAhead.includes(day);

  function getLook(day: string) {
    const isToday = day === today;
    if (day === selectedDate) {
      return isToday
        ? { circle: styles.selectedToday, text: styles.selectedTodayText }
        : { circle: styles.selected, text: styles.todaysText };
    }
    return { text: isFutureDay(day) ? styles.toCome : isToday && styles.todaysText };
  }

  // No component of its own for each day: a month would make thirty of each hook.
  const renderDay = (day: string) => {
    const { circle, text } = getLook(day);
    return (
      <Pressable
        key={day}
        ref={day === selectedDate ? chosenRef : undefined}
        accessibilityRole="button"
        accessibilityLabel={formatDate(day, 'dddd, D MMMM')}
        accessibilityState={{ selected: day === selectedDate }}
        aria-pressed={day === selectedDate}
        disabled={isFutureDay(day)}
        tabIndex={isInSight && !isFutureDay(day) ? 0 : -1}
        onPress={() => onDayPress(day)}
        style={styles.dayCell}
      >
        <View style={[styles.day, circle]}>
          <Text style={[styles.dayText, text]}>{Number(day.slice(-2))}</Text>
        </View>
      </Pressable>
    );
  };

  return getWeeks(month).map((week, index) => (
    <View key={index} style={styles.week}>
      {week.map((day, weekday) =>
        day ? renderDay(day) : <View key={weekday} style={styles.dayCell} />,
      )}
    </View>
  ));
});
