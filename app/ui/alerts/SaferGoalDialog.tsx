import { createRef } from 'react';
import { i18n } from '@/framework/i18n/i18n';
import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';

/** Longer than the closing animations of screens and sheets. */
const OPENING_DELAY_MS = 500;

const modal = createRef<BaseModalHandle>();

/** Rendered above all screens, since the one that saved the weight has closed. */
export const SaferGoalDialog = () => <BaseModal ref={modal} />;

const readCalorieGoal = () => Selectors.UserProperties.getState(store.getState()).calorieNorm;

async function askIfUnsafe() {
  const date = toDayKey();
  const offer = Selectors.Global.selectSaferGoal(store.getState(), date);
  if (!offer || !modal.current) return;
  const { goal, weight } = offer;
  const currentGoal = readCalorieGoal();
  const formatGoal = (count: number) => ({ value: i18n.t('kcal', { count }) });
  const isAccepted = await modal.current.confirm({
    title: i18n.t('settings.calorieGoal.title'),
    description: i18n.t('settings.calorieGoal.unsafe'),
    confirmTitle: i18n.t('settings.calorieGoal.raise', formatGoal(goal)),
    cancelTitle: i18n.t('settings.calorieGoal.keep', formatGoal(currentGoal)),
  });
  // The goal may have been changed in another browser tab.
  const acceptedGoal = isAccepted && readCalorieGoal() === currentGoal ? goal : undefined;
  store.dispatch(
    Actions.UserProperties.update({
      saferGoalAnswer: { date, weight, acceptedGoal },
      ...(acceptedGoal && { calorieNorm: acceptedGoal }),
    }),
  );
}

/** Call it when a screen closes that has saved a weight or a target weight. */
export const offerSaferGoal = () => void setTimeout(() => void askIfUnsafe(), OPENING_DELAY_MS);
