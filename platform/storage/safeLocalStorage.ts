const unsaved = new Map<string, string>();

/** `localStorage`, with a fallback in memory if the browser blocks it or it is full. */
export const safeLocalStorage = {
  isAllowed() {
    try {
      return Boolean(localStorage);
    } catch {
      return false;
    }
  },
  getItem(key: string): string | null {
    try {
      return unsaved.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  setItem(key: string, text: string): void {
    try {
      localStorage.setItem(key, text);
      unsaved.delete(key);
    } catch {
      unsaved.set(key, text);
    }
  },
  removeItem(key: string): void {
    unsaved.delete(key);
    if (safeLocalStorage.isAllowed()) localStorage.removeItem(key);
  },
};
