import dayjs from 'dayjs';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useMealVisit } from '@/app/state/meals/MealVisit';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { DateTimePicker } from '@/app/ui/pickers';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';

const MONTHS_BACK = 3;

export interface MealTimeSheetHandle {
  open: () => Promise<void>;
}

/** Asks when the shown meal was eaten. It moves to that day when it is saved. */
export function MealTimeSheet({ ref }: { ref: Ref<MealTimeSheetHandle> }) {
  const { t } = useTranslation();
  const { getMealState, changeMeal } = useMealVisit();
  const sheet = useRef<BaseModalHandle>(null);

  function setTime(time: Date) {
    const { meal } = getMealState();
    if (!meal) return;
    const datetime = dayjs(time).format(DATE_TIME_STRING_FORMAT);
    changeMeal(Actions.MealState.update({ meal: { ...meal, datetime } }));
  }

  async function open() {
    const now = new Date();
    const { meal } = getMealState();
    const eaten = dayjs(meal?.datetime);
    const initialDate = eaten.isValid() && !eaten.isAfter(now) ? eaten.toDate() : now;
    const earliest = dayjs(now).subtract(MONTHS_BACK, 'month').toDate();
    let picked: Date | undefined;

    const isConfirmed = await sheet.current?.ask({
      title: t('meal.whenDidYouEat'),
      children: (
        <DateTimePicker
          accessibilityLabel={t('meal.whenDidYouEat')}
          // An older meal can still be shown where it stands.
          minDate={initialDate < earliest ? initialDate : earliest}
          maxDate={now}
          initialDate={initialDate}
          onSelected={date => {
            picked = date;
          }}
        />
      ),
      confirmTitle: t('done'),
    });
    if (isConfirmed && picked) setTime(picked);
  }

  useImperativeHandle(ref, () => ({ open }));

  return <BaseModal ref={sheet} />;
}
