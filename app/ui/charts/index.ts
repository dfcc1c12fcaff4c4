export { BarChart, type BarPoint } from './BarChart';
export { useChartDays } from './chartDays';
export { ChartLegend, LegendDot } from './ChartLegend';
export { ChartEmptyState } from './ChartEmptyState';
export { LineChart } from './LineChart';
export type { ChartHandle, ChartPoint, ChartScale } from './types';
