import { type ViewProps } from 'react-native';

/** Phones open a menu by a press alone. */
export const getContextMenuHandlers = (_open: () => void, _isOpen: boolean): ViewProps => ({});
