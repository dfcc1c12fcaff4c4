import { createContext, type ReactNode, type RefObject, use, useRef } from 'react';

/** The function applies the text of the focused input. It returns false if the text is invalid. */
type PendingEditRef = RefObject<(() => boolean) | null>;

export const PendingEditContext = createContext<PendingEditRef>({ current: null });

export function PendingEditProvider({ children }: { children: ReactNode }) {
  const pendingEdit: PendingEditRef = useRef(null);
  return <PendingEditContext value={pendingEdit}>{children}</PendingEditContext>;
}

/** Call the returned function before using the meal. It returns false if an input is invalid. */
export function useApplyPendingEdit() {
  const pendingEdit = use(PendingEditContext);
  return () => pendingEdit.current?.() !== false;
}
