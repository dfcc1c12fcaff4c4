import { type ViewProps } from 'react-native';

/** Phones open a menu by a press alone. */
export const menuEvents = (_open: () => void, _isOpen: boolean): ViewProps => ({});
