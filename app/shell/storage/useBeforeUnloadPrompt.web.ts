import { useEffect } from 'react';

/** Has the browser ask before it closes or reloads the page while what was entered is in memory alone. */
export function useBeforeUnloadPrompt(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return undefined;
    const ask = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isUnsaved]);
}
