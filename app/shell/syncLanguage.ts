import { i18n } from '@/framework/i18n/i18n';
import { reportError } from '@/platform/errors/errors';
import { LanguageUtils } from '@/app/locales/languages';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

const getStoredLanguage = () => Selectors.UserProperties.getState(store.getState()).languageCode;

const applyLanguage = (code: string) =>
  LanguageUtils.changeLanguage(code).catch(error => reportError(error));

/**
 * Applies the stored language, and each one that replaces it: selected in this or another browser
 * tab, or the device's after all data was cleared. Resolves when the first one is loaded.
 */
export async function syncLanguage() {
  let current = getStoredLanguage();
  store.subscribe(() => {
    const stored = getStoredLanguage();
    if (stored === current) return;
    current = stored;
    void applyLanguage(stored);
  });
  await (current ? applyLanguage(current) : i18n.ready);
}
