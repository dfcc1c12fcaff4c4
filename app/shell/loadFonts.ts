import { loadFontFaces } from '@/platform/launch/fontFaces';
import { reportError } from '@/platform/errors/errors';
import { fonts } from '@/app/assets/fonts';

const TIMEOUT_MS = 1000;

/**
 * Settles when the text can be drawn in its fonts, or soon in any case. Imported first: they are on
 * their way while what is stored is read.
 */
export const fontsLoaded = Promise.race([
  loadFontFaces(fonts).catch(error => reportError(error)),
  new Promise(resolve => setTimeout(resolve, TIMEOUT_MS)),
]);
