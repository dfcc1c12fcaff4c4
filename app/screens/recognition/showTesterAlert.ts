import { showAlert } from '@/platform/alerts/alert';
import { settings } from '@/platform/settings';

/** In testing builds, why the service couldn't recognise something. */
export function showTesterAlert(errorMessage?: string) {
  if (!settings.IS_TESTING_OR_DEV_VERSION) return;
  showAlert('Это сообщение только для тестировщиков', errorMessage || 'ГПТ не вернул текст ошибки');
}
