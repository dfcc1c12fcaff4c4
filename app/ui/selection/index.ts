export { LanguageList } from './LanguageList';
export { SelectionGroup } from './SelectionGroup';
export { SelectionList } from './SelectionList';
export { ToggleButton } from './ToggleButton';
export { type SelectionItemProps } from './types';
