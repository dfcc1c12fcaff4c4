import { type TFunction } from 'i18next';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';

const toFixedText = (volume: number, isMetric: boolean) =>
  isMetric ? volume.toFixed(0) : convertUnits(volume, 'ml', 'fl-oz').toFixed(1);

/** The volume in the person's unit, rounded as it is shown. */
const getNumber = (volume: number, isMetric: boolean) => Number(toFixedText(volume, isMetric));

/** The number alone, as text: millilitres in groups of three digits, fluid ounces to a tenth. */
const volumeToDisplay = (volume: number, isMetric: boolean) =>
  isMetric ? numberToStringWithSpaces(Math.round(volume)) : toFixedText(volume, isMetric);

const getUnit = (t: TFunction, isMetric: boolean) =>
  t(isMetric ? 'wellness.waterIntake.metricFluid' : 'wellness.waterIntake.imperialFluid');

const getVolume = (t: TFunction, volume: number, isMetric: boolean) =>
  `${volumeToDisplay(volume, isMetric)} ${getUnit(t, isMetric)}`;

/** The same without groups of digits, nor a decimal that says nothing. */
const getShortVolume = (t: TFunction, volume: number, isMetric: boolean) =>
  `${getNumber(volume, isMetric)} ${getUnit(t, isMetric)}`;

/**
 * Shows stored millilitres in the person's unit. Whoever asks for words hands over its `t`: only
 * then does a component write them again after a change of the language.
 */
export const VolumeUtils = { volumeToDisplay, getNumber, getUnit, getVolume, getShortVolume };
