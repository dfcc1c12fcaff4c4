import { useEffect } from 'react';

/** Makes the browser prompt before it closes or reloads a page with unsaved changes. */
export function useBeforeUnloadPrompt(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return undefined;
    const preventUnload = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener('beforeunload', preventUnload);
    return () => window.removeEventListener('beforeunload', preventUnload);
  }, [isUnsaved]);
}
