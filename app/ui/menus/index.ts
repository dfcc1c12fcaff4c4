export { ContextMenu } from './ContextMenu';
export { type MenuEntry } from './types';
