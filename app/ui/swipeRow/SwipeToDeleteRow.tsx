import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsDailyLogAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useTheme } from '@/app/ui/theme';
import { collapseRow, getRowSwipeState, type RowSwipeState } from './rowMotion';
import { SwipeableRow } from './SwipeableRow';
import { type RowLayout } from './useRowAnimation';
import { useAccessibleDelete } from './useAccessibleDelete';

interface SwipeToDeleteRowProps {
  /** Stored record that the row shows. Its swipe state is kept when the list recycles the row. */
  record: object;
  height: RowLayout['height'];
  /** Called after the row has collapsed. */
  onDelete: () => void;
  /** Pass a function if the row is pressable, and use `isSwipe` to ignore swipes. */
  children: ReactNode | ((motion: RowSwipeState) => ReactNode);
}

/** Lets the row's swipe animation finish before it collapses. */
const SWIPE_DELAY = 300;

/** Row that is deleted by a swipe or by its delete button, without a confirmation. */
export function SwipeToDeleteRow({ record, height, onDelete, children }: SwipeToDeleteRowProps) {
  const colors = useTheme();
  const motion = getRowSwipeState(record);
  const deleteNow = () => collapseRow(motion, onDelete);
  const { textEvents, buttonEvents } = useAccessibleDelete(motion, deleteNow);

  const deleteAfterSwipe = () =>
    void setTimeout(() => {
      AnalyticsEvents.DailyLog.action(AnalyticsDailyLogAction.deleteMeal);
      deleteNow();
    }, SWIPE_DELAY);

  return (
    <SwipeableRow
      motion={motion}
      look={{ height, deleteButtonSize: 48, widestDeleteArea: 292, deleteAreaEnd: 32 }}
      onDeletePress={deleteNow}
      onFullSwipe={deleteAfterSwipe}
      buttonEvents={buttonEvents}
      contentStyle={{ backgroundColor: colors.card }}
    >
      {typeof children === 'function' ? (
        children(motion)
      ) : (
        <View {...textEvents} style={styles.texts}>
          {children}
        </View>
      )}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({ texts: { flexGrow: 1 } });
