import { localTexts } from '@/platform/storage/localTexts';

/** Where the client keeps its queue in a browser. */
export const posthogStorage = localTexts;
