import { useTranslation } from 'react-i18next';
import { toDayKey } from '@/app/state/dates';
import { useMealState } from '@/app/state/meals/MealVisit';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { usePunctuation } from '@/app/locales/usePunctuation';

/** When the shown meal was eaten, as short as it can be said. */
export function useMealTime(): string | undefined {
  const { t } = useTranslation();
  const { comma } = usePunctuation();
  const formatDate = useFormatDate();
  const { meal } = useMealState();
  const today = useTodayDate();
  if (!meal) return undefined;

  const isToday = toDayKey(meal.datetime) === today;
  const day = isToday ? t('meal.today') : formatDate(meal.datetime, 'D MMM');
  const time = DateTimeStrings.getShortTimeFormat();
  return `${day}${comma}${formatDate(meal.datetime, time)}`;
}
