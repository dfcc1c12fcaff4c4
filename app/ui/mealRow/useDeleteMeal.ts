import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { withTiming } from 'react-native-reanimated';
import { showAlert } from '@/platform/alerts/alert';
import { collapseRow, type RowSwipeState } from '@/app/ui/swipeRow';

/** Lets the swiped row leave the window before the question comes. */
const SWIPE_DELAY = 300;

/** Asks before a logged meal or a favourite is deleted, and folds up its row. */
export function useDeleteMeal(
  motion: RowSwipeState,
  texts: 'main.deleteAlert' | 'favoriteMeal.deleteAlert',
  onDelete: () => void,
) {
  const { t } = useTranslation();
  const isAsking = useRef(false);

  /** The swiped row still shows its button for a moment: the question comes once. */
  function ask() {
    if (isAsking.current) return;
    isAsking.current = true;
    const answer = (act: () => void) => () => {
      isAsking.current = false;
      act();
    };
    const keep = answer(() => motion.swipeOffset.set(withTiming(0)));
    const remove = answer(() => collapseRow(motion, onDelete));
    showAlert(
      t(`${texts}.title`),
      t(`${texts}.description`),
      [
        { text: t('cancel'), style: 'cancel', onPress: keep },
        { text: t('delete'), style: 'destructive', onPress: remove },
      ],
      // Android shows one question at a time: that of the next meal takes its place.
      { onDismiss: keep },
    );
  }

  return {
    ask,
    askAfterSwipe: (onAsked?: () => void) =>
      void setTimeout(() => {
        ask();
        onAsked?.();
      }, SWIPE_DELAY),
  };
}
