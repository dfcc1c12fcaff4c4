import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alerts/alert';
import { isInForeground, waitForForeground } from '@/platform/foreground';
import { Actions, Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { useAppDispatch, useAppSelector } from '@/app/state/store';

/** Returns undefined if the user has set another goal since. */
function selectUnreadChange(state: RootState) {
  const { calorieNorm, goalChange } = Selectors.UserProperties.getState(state);
  return goalChange?.isUnread && goalChange.to === calorieNorm ? goalChange : undefined;
}

/** Explains an automatic change of the calorie goal on each launch, until the user confirms it. */
export function useGoalNotice() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const change = useAppSelector(selectUnreadChange);

  const showNotice = useEffectEvent(() => {
    if (!change) return;
    const { from, to } = change;
    const markAsRead = () =>
      dispatch(Actions.UserProperties.update({ goalChange: { ...change, isUnread: undefined } }));
    showAlert(
      t('settings.calorieGoal.title'),
      t(`settings.calorieGoal.${to > from ? 'raised' : 'restored'}`, {
        value: t('kcal', { count: to }),
      }),
      [{ text: t('settings.calorieGoal.alert.gotIt'), onPress: markAsRead }],
      { cancelable: false },
    );
  });

  const goal = change?.to;
  useEffect(() => {
    if (goal === undefined) return undefined;
    let isCurrent = true;
    // All open browser tabs receive the change, but only the active one should show the alert.
    const foreground = isInForeground() ? Promise.resolve() : waitForForeground();
    void foreground.then(() => isCurrent && showNotice());
    return () => {
      isCurrent = false;
    };
  }, [goal]);
}
