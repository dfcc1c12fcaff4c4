import { type TFunction } from 'i18next';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';

const toFixedText = (volume: number, isMetric: boolean) =>
  isMetric ? volume.toFixed(0) : convertUnits(volume, 'ml', 'fl-oz').toFixed(1);

/** Rounded as it is displayed. */
const getNumber = (volume: number, isMetric: boolean) => Number(toFixedText(volume, isMetric));

/** Millilitres with grouped digits, fluid ounces with one decimal. */
const volumeToDisplay = (volume: number, isMetric: boolean) =>
  isMetric ? numberToStringWithSpaces(Math.round(volume)) : toFixedText(volume, isMetric);

const getUnit = (t: TFunction, isMetric: boolean) =>
  t(isMetric ? 'wellness.waterIntake.metricFluid' : 'wellness.waterIntake.imperialFluid');

const getVolume = (t: TFunction, volume: number, isMetric: boolean) =>
  `${volumeToDisplay(volume, isMetric)} ${getUnit(t, isMetric)}`;

/** Without grouped digits and trailing zeros. */
const getShortVolume = (t: TFunction, volume: number, isMetric: boolean) =>
  `${getNumber(volume, isMetric)} ${getUnit(t, isMetric)}`;

/** Pass the `t` of `useTranslation`, so that components rerender when the language changes. */
export const VolumeUtils = { volumeToDisplay, getNumber, getUnit, getVolume, getShortVolume };
