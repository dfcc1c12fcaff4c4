import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsDailyLogAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useTheme } from '@/app/ui/theme';
import { foldUp, getRowMotion, type RowMotion } from './rowMotion';
import { SwipeRow } from './SwipeRow';
import { type RowLook } from './useRowMotion';
import { useWaysToDelete } from './useWaysToDelete';

interface DeletableRowProps {
  /** What the row shows: a record keeps its row's place while the list scrolls. */
  record: object;
  height: RowLook['height'];
  /** Removes the record, once the row has folded up. */
  onDelete: () => void;
  /** The row's texts, or a control that asks the row's motion whether it was tapped or pulled. */
  children: ReactNode | ((motion: RowMotion) => ReactNode);
}

/** Lets the swiped row leave the window before it folds up. */
const SWIPE_DELAY = 300;

/** A row that a swipe, or the button behind it, deletes without a question. */
export function DeletableRow({ record, height, onDelete, children }: DeletableRowProps) {
  const colors = useTheme();
  const motion = getRowMotion(record);
  const deleteNow = () => foldUp(motion, onDelete);
  const { textEvents, buttonEvents } = useWaysToDelete(motion, deleteNow);

  const deleteAfterSwipe = () =>
    void setTimeout(() => {
      AnalyticsEvents.DailyLog.action(AnalyticsDailyLogAction.deleteMeal);
      deleteNow();
    }, SWIPE_DELAY);

  return (
    <SwipeRow
      motion={motion}
      look={{ height, deleteButtonSize: 48, widestDeleteArea: 292, deleteAreaEnd: 32 }}
      onDeletePress={deleteNow}
      onPulledOff={deleteAfterSwipe}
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
    </SwipeRow>
  );
}

const styles = StyleSheet.create({ texts: { flexGrow: 1 } });
