import { convertUnits } from '@/app/state/formulas/convertUnits';

/** Formats a change in the user's unit, such as "+1.1" or "-2". A very small gain is "+0". */
export function formatWeightChange(kilograms: number, isMetric: boolean): string {
  const change = isMetric ? kilograms : convertUnits(kilograms, 'kg', 'lb');
  return `${kilograms > 0 ? '+' : ''}${Number(change.toFixed(1)) || 0}`;
}
