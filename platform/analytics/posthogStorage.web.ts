/** Where the client keeps its queue in a browser; one that allows no storage still sends. */
export const posthogStorage = {
  getItem(key: string): string | null {
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  setItem(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
    } catch {
      // Full or forbidden: unsent events live as long as the page.
    }
  },
};
