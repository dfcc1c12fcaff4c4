export { BaseModal, type BaseModalData, type BaseModalHandle } from './BaseModal';
export { Sheet, type SheetHandle } from './Sheet';
export { useSheetHandle } from './useSheetHandle';
