import { useEffect, useRef, useState } from 'react';

/** Visibility of a sheet. The promise of `open` resolves when the sheet has closed. */
export function useSheetPresence() {
  const [presence, setPresence] = useState<'closed' | 'open' | 'closing'>('closed');
  const pendingResolvers = useRef<(() => void)[]>([]);

  function resolveAll() {
    const resolvers = pendingResolvers.current;
    pendingResolvers.current = [];
    resolvers.forEach(resolve => resolve());
  }

  // Resolves pending promises if the screen unmounts first.
  useEffect(() => resolveAll, []);

  return {
    presence,
    open() {
      setPresence('open');
      return new Promise<void>(resolve => pendingResolvers.current.push(resolve));
    },
    close: () => setPresence(current => (current === 'open' ? 'closing' : current)),
    /** Call it after the closing animation. */
    handleClosed() {
      setPresence('closed');
      resolveAll();
    },
  };
}
