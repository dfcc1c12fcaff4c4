import { i18n } from '@/framework/i18n/i18n';
import { reportError } from '@/platform/errors/errors';
import { LanguageUtils } from '@/app/locales/languages';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

const getStored = () => Selectors.UserProperties.getState(store.getState()).languageCode;

const speak = (code: string) =>
  LanguageUtils.changeLanguage(code).catch(error => reportError(error));

/**
 * Applies the stored language, and each one that replaces it: selected in the app or another tab,
 * or the device's after all data was cleared. Resolves when the first one is loaded.
 */
export async function syncLanguage() {
  let spoken = getStored();
  store.subscribe(() => {
    const stored = getStored();
    if (stored === spoken) return;
    spoken = stored;
    void speak(stored);
  });
  await (spoken ? speak(spoken) : i18n.ready);
}
