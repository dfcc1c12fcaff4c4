import 'fake-indexeddb/auto';
import { expect, test, vi } from 'vitest';
import { i18n } from '@/framework/i18n/i18n';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { syncLanguage } from './syncLanguage';

vi.mock('@/platform/device/deviceLocale', () => ({ getDeviceLocale: () => 'en-US' }));

const noTranslations = async () => ({ default: {} });

test('the displayed language follows the stored one', async () => {
  i18n.loadLocales({ en: noTranslations, de: noTranslations }, () => {});
  await syncLanguage();
  store.dispatch(Actions.UserProperties.update({ languageCode: 'de' }));
  await vi.waitFor(() => expect(i18n.language).toBe('de'));
  store.dispatch(Actions.Global.clearAllData());
  await vi.waitFor(() => expect(i18n.language).toBe('en'));
});
