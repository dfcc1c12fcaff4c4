import { useTranslation } from 'react-i18next';
import { withTiming } from 'react-native-reanimated';
import { showAlert } from '@/platform/alerts/alert';
import { foldUp, type RowMotion } from '@/app/ui/swipeRow';

/** Lets the swiped row leave the window before the question comes. */
const SWIPE_DELAY = 300;
const RETURN = { duration: 300 };

/** The ways to take a favourite away; only its own button doesn't ask. */
export function useDeleteFavorite(motion: RowMotion, onDelete: () => void) {
  const { t } = useTranslation();
  const remove = () => foldUp(motion, onDelete);

  const ask = (onCancel?: () => void) =>
    showAlert(
      t('favoriteMeal.deleteAlert.title'),
      t('favoriteMeal.deleteAlert.description'),
      [
        { text: t('cancel'), style: 'cancel', onPress: onCancel },
        { text: t('delete'), style: 'destructive', onPress: remove },
      ],
      // Android shows one question at a time: that of the next favourite takes its place.
      { onDismiss: onCancel },
    );

  return {
    remove,
    ask: () => ask(),
    askAfterSwipe: () =>
      void setTimeout(() => ask(() => motion.pulled.set(withTiming(0, RETURN))), SWIPE_DELAY),
  };
}
