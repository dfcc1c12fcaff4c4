import { requireOptionalNativeModule } from 'expo';
import { isIOS } from './os';

/** Energy in kilocalories, nutrients in grams. */
export interface WidgetCaloriesState {
  calories: number;
  calorieNorm: number;
  carbs: number;
  carbsNorm: number;
  protein: number;
  proteinNorm: number;
  fats: number;
  fatsNorm: number;
}

export interface WidgetFastingState {
  status: string;
  /** ISO 8601 dates in UTC. */
  startDate: string;
  plannedEndDate: string;
}

interface Widget {
  updateCaloriesState(state: WidgetCaloriesState): void;
  updateFastingState(state: WidgetFastingState): void;
  stopFasting(): void;
}

const nativeModule = isIOS() ? requireOptionalNativeModule<Widget>('WidgetBridge') : null;

/** Updates the iOS home screen widget, whose native code isn't part of this repository. */
export const WidgetBridge: Widget = {
  updateCaloriesState: state => nativeModule?.updateCaloriesState(state),
  updateFastingState: state => nativeModule?.updateFastingState(state),
  stopFasting: () => nativeModule?.stopFasting(),
};
