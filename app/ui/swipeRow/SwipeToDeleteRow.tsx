import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsDailyLogAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useTheme } from '@/app/ui/theme';
import { collapseRow, type RowSwipeState, useRowSwipeState } from './rowSwipeState';
import { SwipeableRow } from './SwipeableRow';
import { type RowLayout } from './useRowAnimation';
import { useAccessibleDelete } from './useAccessibleDelete';

interface SwipeToDeleteRowProps {
  height: RowLayout['height'];
  /** Called after the row has collapsed. */
  onDelete: () => void;
  /** Pass a function if the row is pressable, and use `isSwipe` to ignore swipes. */
  children: ReactNode | ((swipeState: RowSwipeState) => ReactNode);
}

/** Lets the row's swipe animation finish before it collapses. */
const SWIPE_DELAY_MS = 300;

/** Row that is deleted by a swipe or by its delete button, without a confirmation. */
export function SwipeToDeleteRow({ height, onDelete, children }: SwipeToDeleteRowProps) {
  const colors = useTheme();
  const swipeState = useRowSwipeState();
  const deleteNow = () => collapseRow(swipeState, onDelete);
  const { textProps, deleteAreaProps } = useAccessibleDelete(swipeState, deleteNow);

  const deleteAfterSwipe = () =>
    void setTimeout(() => {
      // Only swipes send this event. Activities, drinks and weights use the same one as meals.
      AnalyticsEvents.DailyLog.action(AnalyticsDailyLogAction.deleteMeal);
      deleteNow();
    }, SWIPE_DELAY_MS);

  return (
    <SwipeableRow
      swipeState={swipeState}
      layout={{ height, deleteButtonSize: 48, maxDeleteAreaWidth: 292, deleteAreaEnd: 32 }}
      onDeletePress={deleteNow}
      onFullSwipe={deleteAfterSwipe}
      deleteAreaProps={deleteAreaProps}
      contentStyle={{ backgroundColor: colors.card }}
    >
      {typeof children === 'function' ? (
        children(swipeState)
      ) : (
        <View {...textProps} style={styles.texts}>
          {children}
        </View>
      )}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({ texts: { flexGrow: 1 } });
