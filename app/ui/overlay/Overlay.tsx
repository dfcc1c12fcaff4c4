import { type ReactNode, use, useEffect, useId } from 'react';
import { OverlayContext } from './OverlayHost';

/** Renders its children above all screens. */
export function Overlay({ children }: { children: ReactNode }) {
  const layers = use(OverlayContext);
  const id = useId();

  useEffect(() => layers?.render({ id, content: children }), [layers, id, children]);
  useEffect(() => () => layers?.remove(id), [layers, id]);

  return null;
}
