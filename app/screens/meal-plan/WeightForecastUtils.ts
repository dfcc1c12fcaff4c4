import dayjs, { type ConfigType } from 'dayjs';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { round } from '@/app/state/formulas/MathUtils';
import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import { DAILY_KCAL_PER_WEEKLY_KG, DEFAULT_SPEED } from '@/app/state/formulas/nutritionFormulas';
import { UsageTarget } from '@/app/state/userProperties/enums';

/** Direction of the weight change. The values are also translation keys. */
export enum WeightForecast {
  loss = 'loss',
  gain = 'gain',
  none = 'none',
}

/** Returned by `useFormatDate`. */
type FormatDate = (date: ConfigType, format: string) => string;

/** Smaller differences are ignored. */
const MIN_CHANGE_KG = 0.1;

const FORECAST_BY_DIRECTION: Record<WeightDirection, WeightForecast> = {
  [WeightDirection.gain]: WeightForecast.gain,
  [WeightDirection.keep]: WeightForecast.none,
  [WeightDirection.lose]: WeightForecast.loss,
};

/** Formats the first and last day, as in "Mar 3–9" or "3–9 mars". */
function getDateRange(formatDate: FormatDate, startDate: string, daysCount: number) {
  const lastDay = dayjs(startDate).add(daysCount - 1, 'day');
  const [first, last] = [formatDate(startDate, 'MMM D'), formatDate(lastDay, 'MMM D')];
  if (!lastDay.isSame(startDate, 'month')) return `${first}–${last}`;

  const month = formatDate(lastDay, 'MMM');
  // In Hebrew, a prefix is attached to the month.
  const withoutMonth = (date: string) => date.replace(new RegExp(`\\S*${month}`), '').trim();
  return last.endsWith(month) ? `${withoutMonth(first)}–${last}` : `${first}–${withoutMonth(last)}`;
}

/** Formats the day after the plan, as in "March 10". */
const getNextPlanDate = (formatDate: FormatDate, startDate: string, daysCount: number) =>
  formatDate(dayjs(startDate).add(daysCount, 'day'), 'MMMM D');

function getWeightForecast(
  usageTarget: UsageTarget,
  weight: number | undefined,
  targetWeight: number | undefined,
): WeightForecast {
  if (usageTarget === UsageTarget.maintainCurrentWeight) return WeightForecast.none;
  if (weight === undefined || targetWeight === undefined) {
    return FORECAST_BY_DIRECTION[getWeightDirection(usageTarget)];
  }
  const difference = targetWeight - weight;
  if (Math.abs(difference) < MIN_CHANGE_KG) return WeightForecast.none;
  return difference > 0 ? WeightForecast.gain : WeightForecast.loss;
}

interface ForecastOptions {
  forecast: WeightForecast;
  /** Kilocalories per day that maintain the weight. */
  energyNeed: number;
  plannedKcal: number;
  /** Upper limit in kilograms per week, chosen by the user. */
  speed: number | undefined;
  isMetric: boolean;
}

/** Weekly weight change in the user's unit. Undefined if the planned meals wouldn't cause it. */
function getForecastValue({ forecast, energyNeed, plannedKcal, speed, isMetric }: ForecastOptions) {
  if (forecast === WeightForecast.none) return undefined;
  const loss = (energyNeed - plannedKcal) / DAILY_KCAL_PER_WEEKLY_KG;
  const change = forecast === WeightForecast.loss ? loss : -loss;
  const kilograms = round(Math.min(change, speed ?? DEFAULT_SPEED), 1);
  if (kilograms < MIN_CHANGE_KG) return undefined;
  return WeightUtils.toDisplayWeight(kilograms, isMetric);
}

export const WeightForecastUtils = {
  getDateRange,
  getNextPlanDate,
  getWeightForecast,
  getForecastValue,
};
