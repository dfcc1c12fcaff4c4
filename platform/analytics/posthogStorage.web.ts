import { safeLocalStorage } from '@/platform/storage/safeLocalStorage';

/** Where the client keeps its queue in a browser. */
export const posthogStorage = safeLocalStorage;
