import { memo, type Ref } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useAutoSizeStyle } from '@/app/ui/text';
import { useCalendarModalStyles } from './CalendarModal.styles';
import { getWeeks, type MonthNumber } from './months';

/** The largest scale at which two digits fit into the circle of a day. */
const MAX_FONT_SCALE = 1.6;

interface MonthProps {
  month: MonthNumber;
  selectedDate: string;
  today: string;
  /** Days after today that have entries: the clock of the device was ahead. They can be selected. */
  daysAhead: string[];
  /** Adjacent months are rendered too, but can't be focused. */
  isVisible: boolean;
  selectedDayRef: Ref<View>;
  onDayPress: (day: string) => void;
}

/** Memoized: the visible month doesn't re-render when the adjacent ones are added. */
export const Month = memo(function Month({
  month,
  selectedDate,
  today,
  daysAhead,
  isVisible,
  selectedDayRef,
  onDayPress,
}: MonthProps) {
  const styles = useCalendarModalStyles();
  const dayTextStyle = useAutoSizeStyle({ maxFontScale: MAX_FONT_SCALE })(styles.dayText);
  const formatDate = useFormatDate();

  const isFutureDay = (day: string) => day > today && !daysAhead.includes(day);

  function getDayStyles(day: string) {
    const isToday = day === today;
    if (day === selectedDate) {
      return isToday
        ? { circle: styles.selectedToday, text: styles.selectedTodayText }
        : { circle: styles.selected, text: styles.highlightedDayText };
    }
    return { text: isFutureDay(day) ? styles.futureDayText : isToday && styles.highlightedDayText };
  }

  // A function instead of a component, whose hooks would run for each day.
  const renderDay = (day: string) => {
    const { circle, text } = getDayStyles(day);
    return (
      <Pressable
        key={day}
        ref={day === selectedDate ? selectedDayRef : undefined}
        accessibilityRole="button"
        accessibilityLabel={formatDate(day, 'dddd, D MMMM')}
        accessibilityState={{ selected: day === selectedDate }}
        aria-pressed={day === selectedDate}
        disabled={isFutureDay(day)}
        tabIndex={isVisible && !isFutureDay(day) ? 0 : -1}
        onPress={() => onDayPress(day)}
        style={styles.dayCell}
      >
        <View style={[styles.day, circle]}>
          <Text style={[dayTextStyle, text]}>{Number(day.slice(-2))}</Text>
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
