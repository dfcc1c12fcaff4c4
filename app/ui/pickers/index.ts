export { AGE_MAX, AGE_MIN, HEIGHT_MAX, HEIGHT_MIN, WEIGHT_MAX, WEIGHT_MIN } from './bodyLimits';
export { DatePicker } from './DatePicker';
export { DateTimePicker } from './DateTimePicker';
export { NumericPicker } from './NumericPicker';
export { useMealTimePrompt } from './useMealTimePrompt';
export { MAX_FONT_SCALE } from './WheelPickerItem';
export { ITEM_HEIGHT, ITEMS_VISIBLE, MIN_ROWS, type WheelItem, WheelPicker } from './WheelPicker';
