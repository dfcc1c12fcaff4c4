import { type MouseEvent, type TouchEvent } from 'react';

export const getContextMenuHandlers = (open: () => void, isOpen: boolean) => ({
  /** Also opens the menu by right click and by the keyboard's menu key. */
  onContextMenu(event: MouseEvent) {
    event.preventDefault();
    open();
  },

  /** Otherwise the touch that opened the menu would end as a click on its backdrop and close it. */
  onTouchEnd(event: TouchEvent) {
    // React events also bubble from the menu, although it is elsewhere in the DOM.
    const isOutsideMenu = event.currentTarget.contains(event.target as Node);
    if (isOpen && isOutsideMenu) event.preventDefault();
  },
});
