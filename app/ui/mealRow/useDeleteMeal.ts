import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { withTiming } from 'react-native-reanimated';
import { showAlert } from '@/platform/alerts/alert';
import { collapseRow, type RowSwipeState } from '@/app/ui/swipeRow';

/** Lets the row's swipe animation finish before the alert opens. */
const SWIPE_DELAY_MS = 300;

/** Asks for confirmation before a meal or favourite is deleted, then collapses its row. */
export function useDeleteMeal(
  swipeState: RowSwipeState,
  translationKey: 'main.deleteAlert' | 'favoriteMeal.deleteAlert',
  onDelete: () => void,
) {
  const { t } = useTranslation();
  const isAlertOpen = useRef(false);

  /** Ignored while the alert is open, since the delete button stays visible for a moment. */
  function confirmDelete() {
    if (isAlertOpen.current) return;
    isAlertOpen.current = true;
    const closeThen = (action: () => void) => () => {
      isAlertOpen.current = false;
      action();
    };
    const cancel = closeThen(() => swipeState.swipeOffset.set(withTiming(0)));
    const remove = closeThen(() => collapseRow(swipeState, onDelete));
    showAlert(
      t(`${translationKey}.title`),
      t(`${translationKey}.description`),
      [
        { text: t('cancel'), style: 'cancel', onPress: cancel },
        { text: t('delete'), style: 'destructive', onPress: remove },
      ],
      // Android shows one alert at a time. That of another meal replaces this one.
      { onDismiss: cancel },
    );
  }

  return {
    confirmDelete,
    confirmDeleteAfterSwipe: (onConfirmOpened?: () => void) =>
      void setTimeout(() => {
        confirmDelete();
        onConfirmOpened?.();
      }, SWIPE_DELAY_MS),
  };
}
