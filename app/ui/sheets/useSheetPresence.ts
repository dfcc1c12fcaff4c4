import { useEffect, useRef, useState } from 'react';

/** Whether a sheet is shown, and promises that end when it has gone. */
export function useSheetPresence() {
  const [presence, setPresence] = useState<'gone' | 'open' | 'closing'>('gone');
  const waiting = useRef<(() => void)[]>([]);

  function settle() {
    const settled = waiting.current;
    waiting.current = [];
    settled.forEach(resolve => resolve());
  }

  // Whoever waits for the sheet mustn't wait for ever when its screen ends first.
  useEffect(() => settle, []);

  return {
    presence,
    open() {
      setPresence('open');
      return new Promise<void>(resolve => waiting.current.push(resolve));
    },
    close: () => setPresence(now => (now === 'open' ? 'closing' : now)),
    /** The sheet has left the window. */
    end() {
      setPresence('gone');
      settle();
    },
  };
}
