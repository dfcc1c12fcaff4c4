import { type ViewProps } from 'react-native';

/** Phones open menus by press or long press only. */
export const getContextMenuHandlers = (_open: () => void, _isOpen: boolean): ViewProps => ({});
