export { SelectionGroup } from './SelectionGroup';
export { SelectionList } from './SelectionList';
export { ToggleButton, type ToggleButtonData } from './ToggleButton';
export { type SelectionItemProps } from './types';
