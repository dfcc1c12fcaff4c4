import { convertUnits } from '@/app/state/formulas/convertUnits';

/** Formats a change in the user's unit with its sign, such as "+1.1" or "-2". */
export function formatWeightChange(kilograms: number, isMetric: boolean): string {
  const change = isMetric ? kilograms : convertUnits(kilograms, 'kg', 'lb');
  return `${kilograms > 0 ? '+' : ''}${Number(change.toFixed(1)) || 0}`;
}
