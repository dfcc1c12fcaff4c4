import { type ParseKeys } from 'i18next';
import { useEffect, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { getStorageTexts } from '@/app/locales/storageErrorMessages';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { type RootState } from '@/app/state/rootReducer';
import { type getPersistor } from '@/app/state/store';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { showAlert } from '@/platform/alerts/alert';

/** Titles of the slices; undefined for those that users don't know. */
const SLICE_TITLES: Record<keyof RootState, ParseKeys | undefined> = {
  userProperties: 'settings.profile',
  mealsDiary: 'main.loggedFood',
  favoriteMeals: 'favoriteMeal.favoriteFoods',
  weights: 'weight',
  water: 'wellness.waterIntake.water',
  fastingHistory: 'fasting.title',
  physicalActivities: 'activity',
  steps: 'steps',
  mealPlan: 'mealPlan.navTitle',
  root: undefined,
  fasting: undefined,
  feedback: undefined,
  notifications: undefined,
  challenge: undefined,
  abTesting: undefined,
  session: undefined,
  auth: undefined,
  mealState: undefined,
  pbNonPersistent: undefined,
};

const LEADING_DAY = /^\d{4}-\d\d-\d\d/;

/** Tells the user once which records couldn't be restored. */
export function useDataLossAlert(persistor: Awaited<ReturnType<typeof getPersistor>>) {
  const missingRecords = useSyncExternalStore(persistor.subscribe, persistor.getMissingRecords);
  const { t, i18n } = useTranslation();
  const formatDate = useFormatDate();
  const { colon } = usePunctuation();

  useEffect(() => {
    if (!missingRecords) return;
    const texts = getStorageTexts(i18n.language);
    if (missingRecords === 'all') return showAlert(texts.goneTitle, texts.gone);

    const lines = Object.entries(SLICE_TITLES).flatMap(([name, title]) => {
      const lost = missingRecords.filter(record => record.name === name);
      if (!title || lost.length === 0) return [];
      const days = lost.flatMap(({ id }) => LEADING_DAY.exec(id ?? '') ?? []).sort();
      const firstAndLastDay = [...new Set([days[0], days.at(-1)])];
      const dates = firstAndLastDay.flatMap(day => (day ? formatDate(day, 'MMM D, YYYY') : []));
      return [t(title) + (dates.length > 0 ? colon + dates.join(' – ') : '')];
    });
    // Users don't know the affected slices. If a name is missing, any slice may be affected.
    if (lines.length === 0 && missingRecords.every(({ name }) => name)) return;
    showAlert(texts.lostTitle, [texts.lost, lines.join('\n')].filter(Boolean).join('\n\n'));
    // Not shown again when the language changes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [missingRecords]);
}
