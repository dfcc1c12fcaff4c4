const unsaved = new Map<string, string>();

/** Short texts that a browser keeps for the app; one that forbids it, or is full, as long as the page. */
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
