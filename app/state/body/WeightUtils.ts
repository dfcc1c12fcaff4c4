import { type TFunction } from 'i18next';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { round } from '@/app/state/formulas/MathUtils';

/** Rounded to one decimal, as it is displayed. */
const toDisplayWeight = (kilograms: number, isMetric: boolean) =>
  round(isMetric ? kilograms : convertUnits(kilograms, 'kg', 'lb'), 1);

/** Converts user input to kilograms without rounding it. */
const toKilograms = (weight: number, isMetric: boolean) =>
  isMetric ? weight : convertUnits(weight, 'lb', 'kg');

const getUnit = (t: TFunction, isMetric: boolean) => t(isMetric ? 'measures.kg' : 'measures.lb');

const formatWeight = (t: TFunction, kilograms: number, isMetric: boolean) =>
  `${toDisplayWeight(kilograms, isMetric)} ${getUnit(t, isMetric)}`;

export const WeightUtils = { toDisplayWeight, toKilograms, getUnit, formatWeight };
