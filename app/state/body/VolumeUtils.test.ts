import { type TFunction } from 'i18next';
import { expect, it } from 'vitest';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { VolumeUtils } from './VolumeUtils';

const t = ((key: string) => (key.endsWith('metricFluid') ? 'ml' : 'fl oz')) as TFunction;

it.each([
  // ml, isMetric, number, with unit, short
  [0, true, '0', '0 ml', '0 ml'],
  [250.4, true, '250', '250 ml', '250 ml'],
  [999.5, true, '1\u00A0000', '1\u00A0000 ml', '1000 ml'],
  [1234567, true, '1\u00A0234\u00A0567', '1\u00A0234\u00A0567 ml', '1234567 ml'],
  [0, false, '0.0', '0.0 fl oz', '0 fl oz'],
  [convertUnits(8, 'fl-oz', 'ml'), false, '8.0', '8.0 fl oz', '8 fl oz'],
  [convertUnits(1000, 'fl-oz', 'ml'), false, '1000.0', '1000.0 fl oz', '1000 fl oz'],
])('formats %d ml (metric: %s) as %s', (volume, isMetric, shown, withUnit, shortest) => {
  expect(VolumeUtils.volumeToDisplay(volume, isMetric)).toBe(shown);
  expect(VolumeUtils.getVolume(t, volume, isMetric)).toBe(withUnit);
  expect(VolumeUtils.getShortVolume(t, volume, isMetric)).toBe(shortest);
});
