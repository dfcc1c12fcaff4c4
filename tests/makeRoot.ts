import { createRoot } from 'react-dom/client';
import { vi } from 'vitest';

/** Mocks the DOM that React needs for a component without output. */
export function makeRoot() {
  vi.stubGlobal('window', { HTMLIFrameElement: class {} });
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const node = { addEventListener() {} };
  const ownerDocument = { ...node, nodeType: 9 };
  return createRoot({ ...node, nodeType: 1, tagName: 'DIV', ownerDocument } as never);
}
