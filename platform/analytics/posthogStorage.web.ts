import { safeLocalStorage } from '@/platform/storage/safeLocalStorage';

export const posthogStorage = safeLocalStorage;
