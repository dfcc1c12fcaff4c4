import { createContext, type ReactNode, type RefObject, use, useRef } from 'react';

type PendingEditRef = RefObject<(() => boolean) | null>;

/**
 * What is typed into a focused field of the result and not yet part of the meal. The field puts a
 * function here that applies it at once and tells whether it could.
 */
export const PendingEditContext = createContext<PendingEditRef>({ current: null });

export function PendingEdit({ children }: { children: ReactNode }) {
  const pendingEdit: PendingEditRef = useRef(null);
  return <PendingEditContext value={pendingEdit}>{children}</PendingEditContext>;
}

/** For whatever goes on with the meal: applies what is typed, and tells whether it could. */
export function useApplyPendingEdit() {
  const pendingEdit = use(PendingEditContext);
  return () => pendingEdit.current?.() !== false;
}
