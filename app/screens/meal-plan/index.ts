export { usePlan } from './usePlan';
export { WeightForecast, WeightForecastUtils } from './WeightForecastUtils';
