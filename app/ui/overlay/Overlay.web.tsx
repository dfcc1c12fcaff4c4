import { type ReactNode, use } from 'react';
import { createPortal } from 'react-dom';
import { OverlayContext } from './OverlayHost.web';

/** Popovers are shown above the dialogs that are already open. Older browsers lack them. */
const showPopover = (element: HTMLElement | null) => element?.showPopover?.();

export function Overlay({ children }: { children: ReactNode }) {
  const container = use(OverlayContext);
  return (
    container &&
    createPortal(
      <div ref={showPopover} popover="manual">
        {children}
      </div>,
      container,
    )
  );
}
