export { MacroInput, type MacroInputHandle } from './MacroInput';
export { SmallToggleButton } from './SmallToggleButton';
