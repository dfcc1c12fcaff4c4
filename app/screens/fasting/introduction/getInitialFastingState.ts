import dayjs from 'dayjs';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { type FastingModeKey, FastingStatus, type FastingState } from '@/app/state/fasting/types';

const subtractHours = (date: number, hours: number) =>
  dayjs(date).subtract(hours, 'hour').valueOf();

/**
 * Returns the current window, given the time at which eating starts today. An eating window
 * continues past its planned end until the user starts a fast.
 */
export function getInitialFastingState(
  modeKey: FastingModeKey,
  eatingTime: number,
): Omit<FastingState, 'timerMode'> {
  const { fastingHours, eatingHours } = fastingModeTable[modeKey];
  const createEatingState = (startDate: number) => ({
    modeKey,
    status: FastingStatus.eating,
    startDate,
    plannedEndDate: dayjs(startDate).add(eatingHours, 'hour').valueOf(),
  });

  if (eatingTime <= Date.now()) return createEatingState(eatingTime);
  const fastingStart = subtractHours(eatingTime, fastingHours);
  // The fast starts later today, so the eating window before it is current.
  if (fastingStart > Date.now()) return createEatingState(subtractHours(fastingStart, eatingHours));
  return {
    modeKey,
    status: FastingStatus.fasting,
    startDate: fastingStart,
    plannedEndDate: eatingTime,
  };
}
