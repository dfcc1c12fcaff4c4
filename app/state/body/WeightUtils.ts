import { type TFunction } from 'i18next';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { round } from '@/app/state/formulas/MathUtils';

/** The weight in the person's unit, to one decimal, as it is shown. */
const getNumber = (kilograms: number, isMetric: boolean) =>
  round(isMetric ? kilograms : convertUnits(kilograms, 'kg', 'lb'), 1);

/** What the person gave in their unit, in kilograms, unrounded. */
const weightToStore = (weight: number, isMetric: boolean) =>
  isMetric ? weight : convertUnits(weight, 'lb', 'kg');

const getUnit = (t: TFunction, isMetric: boolean) => t(isMetric ? 'measures.kg' : 'measures.lb');

const getWeight = (t: TFunction, kilograms: number, isMetric: boolean) =>
  `${getNumber(kilograms, isMetric)} ${getUnit(t, isMetric)}`;

/** Shows stored kilograms in the person's unit: converted first, then rounded. */
export const WeightUtils = { getNumber, weightToStore, getUnit, getWeight };
