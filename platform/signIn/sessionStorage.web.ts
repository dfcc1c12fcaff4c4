import { localTexts } from '@/platform/storage/localTexts';
import { type SessionStorage } from './sessionStorage.types';

/** Only this page's own code can read it. */
export const sessionStorage: SessionStorage = {
  getItem: async key => localTexts.getItem(key),
  setItem: async (key, value) => localTexts.setItem(key, value),
  removeItem: async key => localTexts.removeItem(key),
};
