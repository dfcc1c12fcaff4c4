import { useTranslation } from 'react-i18next';
import { announce } from '@/platform/alerts/announce';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

export function useDeleteWeight() {
  const { t } = useTranslation();
  const { colon } = usePunctuation();

  return (date: string) => {
    store.dispatch(Actions.Weights.removeOne(date));
    const current = Selectors.Weights.selectCurrentWeight(store.getState(), toDayKey());
    const { isMetric } = Selectors.UserProperties.getState(store.getState());
    if (!current) return;
    announce(t('currentWeight') + colon + WeightUtils.formatWeight(t, current.value, isMetric));
  };
}
