export { SelectionGroup } from './SelectionGroup';
export { SelectionList } from './SelectionList';
export { type SelectionItemProps } from './types';
