import dayjs from 'dayjs';
import { useEffect, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { getStorageTexts } from '@/app/locales/storageErrorMessages';
import { toDayKey } from '@/app/state/dates';
import { type getPersistor } from '@/app/state/store';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { showAlert } from '@/platform/alerts/alert';

/** Returns the first and last day of each period without gaps. */
function findPeriods(days: Iterable<string>) {
  const periods: { first: string; last: string }[] = [];
  for (const day of [...new Set(days)].sort()) {
    const period = periods.at(-1);
    if (period && toDayKey(dayjs(period.last).add(1, 'day')) === day) period.last = day;
    else periods.push({ first: day, last: day });
  }
  return periods;
}

/** Tells the user once that records couldn't be restored, and from which days. */
export function useDataLossAlert(persistor: Awaited<ReturnType<typeof getPersistor>>) {
  const lostRecords = useSyncExternalStore(
    persistor.lostRecords.subscribe,
    persistor.lostRecords.get,
  );
  const { i18n } = useTranslation();
  const formatDate = useFormatDate();

  useEffect(() => {
    if (!lostRecords?.length) return;
    const { goneTitle, gone, lostTitle, lost } = getStorageTexts(i18n.language);
    if (lostRecords === 'all') return showAlert(goneTitle, gone);
    const days = lostRecords.flatMap(record => /\d{4}-\d\d-\d\d/.exec(record) ?? []);
    const periods = findPeriods(days).map(({ first, last }) =>
      [...new Set([first, last])].map(day => formatDate(day, 'MMM D, YYYY')).join(' – '),
    );
    showAlert(lostTitle, [lost, periods.join('\n')].filter(Boolean).join('\n\n'));
    // Not shown again when the language changes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [lostRecords]);
}
