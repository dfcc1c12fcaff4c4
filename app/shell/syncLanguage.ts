import { i18n } from '@/framework/i18n/i18n';
import { reportError } from '@/platform/errors/errors';
import { LanguageUtils } from '@/app/locales/languages';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

const getStored = () => Selectors.UserProperties.getState(store.getState()).languageCode;

const speak = (code: string) =>
  LanguageUtils.changeLanguage(code).catch(error => reportError(error));

/**
 * Speaks the stored language, and whichever takes its place: chosen on a page or in another tab, or
 * the device's after "Begin Again". Settles once the first can be shown.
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
