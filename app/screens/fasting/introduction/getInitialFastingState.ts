import dayjs from 'dayjs';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { type FastingModeKey, FastingStatus, type FastingState } from '@/app/state/fasting/types';

const hoursBefore = (date: number, hours: number) => dayjs(date).subtract(hours, 'hour').valueOf();

/** The window that is open now when one for eating begins at `eatingTime` today. */
export function getInitialFastingState(
  modeKey: FastingModeKey,
  eatingTime: number,
): Omit<FastingState, 'timerMode'> {
  const { fastingHours, eatingHours } = fastingModeTable[modeKey];
  const eatingFrom = (startDate: number) => ({
    modeKey,
    status: FastingStatus.eating,
    startDate,
    plannedEndDate: dayjs(startDate).add(eatingHours, 'hour').valueOf(),
  });

  if (eatingTime <= Date.now()) return eatingFrom(eatingTime);
  const fastingSince = hoursBefore(eatingTime, fastingHours);
  // A fast that is still to come hasn't begun: the time before it is for eating.
  if (fastingSince > Date.now()) return eatingFrom(hoursBefore(fastingSince, eatingHours));
  return {
    modeKey,
    status: FastingStatus.fasting,
    startDate: fastingSince,
    plannedEndDate: eatingTime,
  };
}
