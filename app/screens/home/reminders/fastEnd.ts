import { type Dayjs } from 'dayjs';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

/** Whether the person still means to fast at that time. Asked when reminders are scheduled. */
export const isBeforeFastEnd = (time: Dayjs): boolean =>
  time.valueOf() < Selectors.Global.selectPlannedFastEnd(store.getState());
