export { AmountChoice } from './AmountChoice';
export { type Figure, FigureField, FIGURES } from './FigureField';
export { FormFrame } from './FormFrame';
export { MacroInput, type MacroInputHandle } from './MacroInput';
export { readDigits, toPlainDigits } from './numberText';
export { SubmitButton } from './SubmitButton';
export { Switch, SwitchFace } from './Switch';
export { TitleInput } from './TitleInput';
export { useFocusOnArrival } from './useFocusOnArrival';
