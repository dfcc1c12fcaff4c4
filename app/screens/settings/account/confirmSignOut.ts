/*
 * Asks for confirmation in an alert. The result stays false unless the destructive button's
 * onPress runs before alertAsync resolves.
 */
import { i18n } from '@/framework/i18n/i18n';
import { alertAsync } from '@/platform/alerts/alertAsync';

export async function confirmSignOut(): Promise<boolean> {
  let isConfirmed = false;
  await alertAsync(i18n.t('settings.wantToSignOut'), undefined, [
    { text: i18n.t('cancel'), style: 'cancel' },
    { text: i18n.t('settings.signOut'), style: 'destructive', onPress: () => (isConfirmed = true) },
  ]);
  return isConfirmed;
}
