export { ContextMenu } from './ContextMenu';
export { type MenuEntry, nameMenu } from './types';
export { useActionMenu } from './useActionMenu';
