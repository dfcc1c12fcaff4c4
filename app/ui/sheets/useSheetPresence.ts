import { useEffect, useRef, useState } from 'react';

/** Visibility of a sheet. The promise of `open` resolves when the sheet has closed. */
export function useSheetPresence() {
  const [presence, setPresence] = useState<'gone' | 'open' | 'closing'>('gone');
  const waiting = useRef<(() => void)[]>([]);

  function settle() {
    const settled = waiting.current;
    waiting.current = [];
    settled.forEach(resolve => resolve());
  }

  // Resolves pending promises if the screen unmounts first.
  useEffect(() => settle, []);

  return {
    presence,
    open() {
      setPresence('open');
      return new Promise<void>(resolve => waiting.current.push(resolve));
    },
    close: () => setPresence(now => (now === 'open' ? 'closing' : now)),
    /** Call it after the closing animation. */
    end() {
      setPresence('gone');
      settle();
    },
  };
}
