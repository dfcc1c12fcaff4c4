import { loadFontFaces } from '@/platform/launch/fontFaces';
import { reportError } from '@/platform/errors/errors';
import { fonts } from '@/app/assets/fonts';

const TIMEOUT_MS = 1000;

/** Resolves after a timeout at the latest. Imported first, to load fonts early. */
export const fontsLoaded = Promise.race([
  loadFontFaces(fonts).catch(error => reportError(error)),
  new Promise(resolve => setTimeout(resolve, TIMEOUT_MS)),
]);
