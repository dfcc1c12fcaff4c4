import { type ReactNode, use } from 'react';
import { createPortal } from 'react-dom';
import { OverlayContext } from './OverlayHost.web';

export function Overlay({ children }: { children: ReactNode }) {
  const container = use(OverlayContext);
  return container && createPortal(children, container);
}
