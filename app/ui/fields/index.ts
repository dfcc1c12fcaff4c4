export { MacroInput, type MacroInputHandle } from './MacroInput';
export { SmallToggleButton } from './SmallToggleButton';
export { Switch } from './Switch';
export { TitleInput } from './TitleInput';
