export { useSwapDish } from './useSwapDish';
export { WeightForecast, WeightForecastUtils } from './WeightForecastUtils';
