import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { withTiming } from 'react-native-reanimated';
import { AnalyticsDailyLogAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { foldUp, type RowMotion } from '@/app/ui/swipeRow';

/** Lets the swiped row leave the window before the question comes. */
const SWIPE_DELAY = 300;
/** Lets the context menu close before the question comes. */
const MENU_DELAY = 800;

/** Asks before a meal is deleted, and folds up its row. */
export function useDeleteMeal(motion: RowMotion, onDelete: () => void) {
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
    const keep = answer(() => motion.pulled.set(withTiming(0)));
    showAlert(
      t('main.deleteAlert.title'),
      t('main.deleteAlert.description'),
      [
        { text: t('cancel'), style: 'cancel', onPress: keep },
        {
          text: t('delete'),
          style: 'destructive',
          onPress: answer(() => foldUp(motion, onDelete)),
        },
      ],
      // Android shows one question at a time: that of the next meal takes its place.
      { onDismiss: keep },
    );
  }

  return {
    ask,
    askAfterMenu: () => void setTimeout(ask, MENU_DELAY),
    askAfterSwipe: () =>
      void setTimeout(() => {
        ask();
        AnalyticsEvents.DailyLog.action(AnalyticsDailyLogAction.deleteMeal);
      }, SWIPE_DELAY),
  };
}
