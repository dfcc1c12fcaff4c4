import { type MouseEvent } from 'react';
import { type ViewProps } from 'react-native';

/** The mouse's second button and the keyboard's menu key open a menu too. */
export const menuEvents = (open: () => void) =>
  ({
    onContextMenu(event: MouseEvent) {
      event.preventDefault();
      open();
    },
  }) as ViewProps;
