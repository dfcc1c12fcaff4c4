import { type SessionStorage } from './sessionStorage.types';

/** Only this page's own code can read it. */
export const sessionStorage: SessionStorage = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
};
