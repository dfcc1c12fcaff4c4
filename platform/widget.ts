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
  /** Dates as ISO 8601 texts in UTC. */
  startDate: string;
  plannedEndDate: string;
}

interface Widget {
  updateCaloriesState(state: WidgetCaloriesState): void;
  updateFastingState(state: WidgetFastingState): void;
  /** Fasting has been switched off. */
  stopFasting(): void;
}

const native = isIOS() ? requireOptionalNativeModule<Widget>('WidgetBridge') : null;

/** Tells the home screen's widget how the day stands. Only iOS has one, and only in builds with it. */
export const WidgetBridge: Widget = {
  updateCaloriesState: state => native?.updateCaloriesState(state),
  updateFastingState: state => native?.updateFastingState(state),
  stopFasting: () => native?.stopFasting(),
};
