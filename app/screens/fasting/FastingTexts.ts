import { type TFunction } from 'i18next';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { FastingStatus, FastingTimerMode, type FastingState } from '@/app/state/fasting/types';
import { toDayKey, toDayNumber } from '@/app/state/dates';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { stripTags } from '@/app/ui/text/RichText/parseTags';
import { FAT_BURN_MS, HOUR_MS, isExtraTime, toHoursAndMinutes } from './fastingTimes';

/** From seven days on, a weekday alone would be ambiguous. */
const isWeekAway = (date: number, now: number): boolean =>
  Math.abs(toDayNumber(toDayKey(date)) - toDayNumber(toDayKey(now))) >= 7;

/** Time, with the weekday if it isn't today, or with the date if it is at least a week away. */
const formatTime = (date: number, now: number): string =>
  isWeekAway(date, now) ? DateTimeStrings.getDateString(date) : DateTimeStrings.getTimeString(date);

type DurationFormatter = (duration: number) => string;

function getTitleText(
  t: TFunction,
  state: FastingState,
  now: number,
  formatDuration: DurationFormatter = DateTimeStrings.getDurationString,
): string {
  const isCountdown = state.timerMode === FastingTimerMode.countdown;
  const isOver = isExtraTime(state, now);
  if (state.status === FastingStatus.fasting) {
    if (!isCountdown) return t('fasting.youFastedFor');
    return t(isOver ? 'fasting.extraFastingTime' : 'fasting.youFastEndsIn');
  }
  if (isOver) {
    const since = isWeekAway(state.startDate, now)
      ? formatTime(state.startDate, now)
      : formatDuration(now - state.startDate);
    return `${t('fasting.sinceLastFasting')} ${since}`;
  }
  return t(isCountdown ? 'fasting.untilNextFasting' : 'fasting.sinceLastFasting');
}

function getTimerText(
  t: TFunction,
  state: FastingState,
  now: number,
  formatDuration: DurationFormatter = DateTimeStrings.getDurationString,
): string {
  if (isExtraTime(state, now) && state.status === FastingStatus.eating) {
    return ` ${t('fasting.timeToFast')} `;
  }
  const isCountdown = state.timerMode === FastingTimerMode.countdown;
  // `now` is rounded down to full seconds, so it can be earlier than the start of a new fast.
  const duration = isCountdown ? state.plannedEndDate - now : Math.max(0, now - state.startDate);
  return ` ${duration < 0 ? '+' : ''}${formatDuration(duration)} `;
}

/** The plan's hours and the end of the window, shown below the timer. */
function getSubtitleText(t: TFunction, state: FastingState, now: number): string {
  const { fastingHours, eatingHours } = fastingModeTable[state.modeKey];
  const end = formatTime(state.plannedEndDate, now);
  const isOver = isExtraTime(state, now);
  return state.status === FastingStatus.fasting
    ? t(isOver ? 'fasting.fastingEnded' : 'fasting.fastingUntil', {
        fastingHours,
        fastingUntil: end,
      })
    : t(isOver ? 'fasting.eatingEnded' : 'fasting.eatingUntil', { eatingHours, eatingUntil: end });
}

/** Durations have no seconds, so that the screen reader label changes once a minute. */
function getSpokenTexts(t: TFunction, state: FastingState, now: number): string[] {
  function formatSpokenDuration(duration: number) {
    const { hours, minutes } = toHoursAndMinutes(Math.abs(duration));
    return stripTags(t('fasting.hrsMin', { hrs: hours, min: minutes }));
  }
  return [
    getTitleText(t, state, now, formatSpokenDuration),
    getTimerText(t, state, now, formatSpokenDuration).trim(),
    getSubtitleText(t, state, now),
  ];
}

function getProgressRightLegendText(t: TFunction, state: FastingState, now: number): string {
  if (!isExtraTime(state, now)) return formatTime(state.plannedEndDate, now);
  return t(state.status === FastingStatus.fasting ? 'fasting.nowEat' : 'fasting.nowFast');
}

function getProgressDescriptionText(t: TFunction, state: FastingState, now: number): string {
  if (state.status === FastingStatus.eating) {
    const isOver = isExtraTime(state, now);
    return t(isOver ? 'fasting.startFastWhenYouReady' : 'fasting.enjoyYourMealsAndStart');
  }
  const hoursToFatBurn = (state.startDate + FAT_BURN_MS - now) / HOUR_MS;
  if (hoursToFatBurn >= 1) {
    return t('fasting.beforeYourBodySwitchesToFatBurning', { hours: Math.round(hoursToFatBurn) });
  }
  if (hoursToFatBurn >= -1) return t('fasting.yourBodySwitchesToFatBurning');
  return t('fasting.fatBurningHours', { hours: Math.abs(Math.round(hoursToFatBurn)) });
}

export const FastingTexts = {
  getTitleText,
  getTimerText,
  getSubtitleText,
  getSpokenTexts,
  formatTime,
  getProgressRightLegendText,
  getProgressDescriptionText,
};
