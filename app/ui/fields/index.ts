export { MacroInput, type MacroInputHandle } from './MacroInput';
export { SmallToggleButton } from './SmallToggleButton';
export { TitleInput } from './TitleInput';
