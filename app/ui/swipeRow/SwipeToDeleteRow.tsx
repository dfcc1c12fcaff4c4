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
  /** What the row shows: a record keeps its row's place while the list scrolls. */
  record: object;
  height: RowLayout['height'];
  /** Removes the record, once the row has folded up. */
  onDelete: () => void;
  /** The row's texts, or a control that asks the row's motion whether it was tapped or pulled. */
  children: ReactNode | ((motion: RowSwipeState) => ReactNode);
}

/** Lets the swiped row leave the window before it folds up. */
const SWIPE_DELAY = 300;

/** A row that a swipe, or the button behind it, deletes without a question. */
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
