import { safeLocalStorage } from '@/platform/storage/safeLocalStorage';
import { type SessionStorage } from './sessionStorage.types';

/** Browsers only give access to pages of the same origin. */
export const sessionStorage: SessionStorage = {
  getItem: async key => safeLocalStorage.getItem(key),
  setItem: async (key, value) => safeLocalStorage.setItem(key, value),
  removeItem: async key => safeLocalStorage.removeItem(key),
};
