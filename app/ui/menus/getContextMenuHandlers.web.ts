import { type MouseEvent, type TouchEvent } from 'react';

export const getContextMenuHandlers = (open: () => void, isOpen: boolean) => ({
  /** The mouse's second button and the keyboard's menu key open a menu too. */
  onContextMenu(event: MouseEvent) {
    event.preventDefault();
    open();
  },

  /** The touch that opened the menu would end as a click beside it, which closes it. */
  onTouchEnd(event: TouchEvent) {
    const isOutsideMenu = event.currentTarget.contains(event.target as Node);
    if (isOpen && isOutsideMenu) event.preventDefault();
  },
});
