import { showAlert } from '@/platform/alerts/alert';
import { settings } from '@/platform/settings';

/** Shows why the recognition failed, in test builds only. */
export function showTesterAlert(errorMessage?: string) {
  if (!settings.IS_TESTING_OR_DEV_VERSION) return;
  showAlert('Это сообщение только для тестировщиков', errorMessage || 'ГПТ не вернул текст ошибки');
}
