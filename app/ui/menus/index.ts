export { ContextMenu } from './ContextMenu';
export { type MenuEntry } from './types';
export { useActionMenu } from './useActionMenu';
