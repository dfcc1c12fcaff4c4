import { convertUnits } from '@/app/state/formulas/convertUnits';

/** A gain or loss in the person's unit, to one decimal: "+1.1", "-2", and "+0" for hardly any gain. */
export function formatWeightChange(kilograms: number, isMetric: boolean): string {
  const change = isMetric ? kilograms : convertUnits(kilograms, 'kg', 'lb');
  return `${kilograms > 0 ? '+' : ''}${Number(change.toFixed(1)) || 0}`;
}
