import { safeLocalStorage } from '@/platform/storage/safeLocalStorage';
import { type AuthStorage } from './authStorage.types';

/** Browsers only give access to pages of the same origin. */
export const authStorage: AuthStorage = {
  getItem: async key => safeLocalStorage.getItem(key),
  setItem: async (key, value) => safeLocalStorage.setItem(key, value),
  removeItem: async key => safeLocalStorage.removeItem(key),
};
