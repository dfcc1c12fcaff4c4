import { useDeferredValue, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { setAccessibilityFocus } from '@/platform/device/setAccessibilityFocus';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useDateNames } from '@/app/locales/dates/useDateNames';
import { useCalendarModalStyles, usePageWidth } from './CalendarModal.styles';
import { Month } from './Month';
import { MonthHeader } from './MonthHeader';
import { toMonthNumber } from './months';
import { useMonthKeyboardNavigation } from './useMonthKeyboardNavigation';
import { useMonthPager } from './useMonthPager';

const MAX_MONTHS_BACK = 120;

/** Any week that starts on a Monday. */
const WEEK_DAYS = Array.from({ length: 7 }, (_, weekday) => `2024-01-0${weekday + 1}`);

interface CalendarProps {
  selectedDate: string;
  onDayPress: (day: string) => void;
}

export function Calendar({ selectedDate, onDayPress }: CalendarProps) {
  const styles = useCalendarModalStyles();
  const today = useTodayDate();
  const daysAhead = useAppSelector(state => Selectors.Global.selectDaysAhead(state, today));
  const pageWidth = usePageWidth();
  const { getWeekdayLetter } = useDateNames();
  const initialMonth = toMonthNumber(selectedDate);
  const lastMonth = toMonthNumber(daysAhead.at(-1) ?? today);
  const firstMonth = initialMonth - MAX_MONTHS_BACK;
  const { visibleMonth, panGesture, pagesStyle, step, consumeSwipe } = useMonthPager({
    initialMonth,
    firstMonth,
    lastMonth,
    pageWidth,
  });
  // The adjacent months render later, so that the sheet opens without a delay. Until then, the
  // count is 0, and the filter removes the duplicates.
  const adjacentCount = useDeferredValue(1, 0);
  const renderedMonths = [
    visibleMonth - adjacentCount,
    visibleMonth,
    visibleMonth + adjacentCount,
  ].filter(
    (month, index, months) =>
      month >= firstMonth && month <= lastMonth && months.indexOf(month) === index,
  );

  const keyboardProps = useMonthKeyboardNavigation(visibleMonth, step);
  const selectedDayRef = useRef<View>(null);

  // Screen readers start at the selected day.
  useEffect(
    () => (selectedDayRef.current ? setAccessibilityFocus(selectedDayRef.current) : undefined),
    [],
  );

  function selectDay(day: string) {
    Haptics.tap();
    onDayPress(day);
  }

  const handleDayPress = (day: string) => {
    if (!consumeSwipe()) selectDay(day);
  };

  return (
    <View style={styles.card}>
      <MonthHeader
        month={visibleMonth}
        isLastMonth={visibleMonth === lastMonth}
        onStep={step}
        onTodayPress={() => selectDay(today)}
      />
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.week}>
        {WEEK_DAYS.map(day => (
          <Text key={day} style={styles.weekday}>
            {getWeekdayLetter(day)}
          </Text>
        ))}
      </View>
      {/* The gesture needs a static view: an animated one would move away from the finger. */}
      <GestureDetector gesture={panGesture}>
        <View {...keyboardProps} style={styles.pages}>
          <Animated.View style={[StyleSheet.absoluteFill, pagesStyle]}>
            {renderedMonths.map(month => (
              <View
                key={month}
                role="toolbar"
                aria-hidden={month !== visibleMonth}
                style={[styles.page, { start: (month - initialMonth) * pageWidth }]}
              >
                <Month
                  month={month}
                  selectedDate={selectedDate}
                  today={today}
                  daysAhead={daysAhead}
                  isVisible={month === visibleMonth}
                  selectedDayRef={selectedDayRef}
                  onDayPress={handleDayPress}
                />
              </View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}
