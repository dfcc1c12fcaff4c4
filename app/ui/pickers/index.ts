export { DateTimePicker } from './DateTimePicker';
export { NumericPicker } from './NumericPicker';
export { type WheelItem, WheelPicker } from './WheelPicker';
