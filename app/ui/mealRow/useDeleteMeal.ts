import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { withTiming } from 'react-native-reanimated';
import { showAlert } from '@/platform/alerts/alert';
import { collapseRow, type RowSwipeState } from '@/app/ui/swipeRow';

/** Lets the row's swipe animation finish before the alert opens. */
const SWIPE_DELAY = 300;

/** Asks for confirmation before a meal or favourite is deleted, then collapses its row. */
export function useDeleteMeal(
  motion: RowSwipeState,
  texts: 'main.deleteAlert' | 'favoriteMeal.deleteAlert',
  onDelete: () => void,
) {
  const { t } = useTranslation();
  const isAsking = useRef(false);

  /** Ignored while the alert is open, since the delete button stays visible for a moment. */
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
      // Android shows one alert at a time. That of another meal replaces this one.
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
