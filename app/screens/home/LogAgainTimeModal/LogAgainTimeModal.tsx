import dayjs from 'dayjs';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { toDayKey } from '@/app/state/dates';
import { DATE_TIME_STRING_FORMAT, type MealRecord } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch } from '@/app/state/store';
import { ActionButtonVariant } from '@/app/ui/buttons';
import { DateTimePicker } from '@/app/ui/pickers';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';

const MONTHS_BACK = 3;

export interface LogAgainTimeModalHandle {
  open: (meal: MealRecord) => void;
}

/** Asks when a meal was eaten again, and writes a copy of it into that day. */
export function LogAgainTimeModal({ ref }: { ref: Ref<LogAgainTimeModalHandle> }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const modal = useRef<BaseModalHandle>(null);

  function log(eaten: MealRecord, time: Date) {
    const meal = { ...eaten, datetime: dayjs(time).format(DATE_TIME_STRING_FORMAT) };
    const kcalNorm = Selectors.Global.selectDCIForDate(store.getState(), meal.datetime);
    AnalyticsEvents.Meal.addFromHistory({ meal, trigger: 'daily log' });
    dispatch(
      Actions.MealsDiary.addMeal({ date: toDayKey(meal.datetime), editableMeal: meal, kcalNorm }),
    );
  }

  function open(meal: MealRecord) {
    const now = new Date();
    let time = now;
    let isAnswered = false;

    /** The sheet takes presses until it has gone; only the first counts. */
    function answer(action?: () => void) {
      if (isAnswered) return;
      isAnswered = true;
      action?.();
      modal.current?.close();
    }

    void modal.current?.open({
      title: t('meal.whenDidYouEat'),
      children: (
        <DateTimePicker
          minDate={dayjs(now).subtract(MONTHS_BACK, 'month').toDate()}
          maxDate={now}
          initialDate={now}
          onSelected={date => {
            time = date;
          }}
        />
      ),
      buttons: [
        { title: t('done'), onPress: () => answer(() => log(meal, time)) },
        { title: t('cancel'), onPress: () => answer(), variant: ActionButtonVariant.gray },
      ],
    });
  }

  useImperativeHandle(ref, () => ({ open }));

  return <BaseModal ref={modal} />;
}
