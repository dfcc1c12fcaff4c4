export { FormFrame } from './FormFrame';
export { MacroInput, type MacroInputHandle } from './MacroInput';
export { SmallToggleButton } from './SmallToggleButton';
export { SubmitButton } from './SubmitButton';
export { Switch } from './Switch';
export { TitleInput } from './TitleInput';
