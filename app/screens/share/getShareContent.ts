import { type TFunction } from 'i18next';
import { settings } from '@/platform/settings';
import { type ShareRouteParams } from '@/app/ui/navigation/routeParams';

const LINK = `${settings.SHARE_URL}?campaign=Sharelink`;

/**
 * The headline that goes with a shared picture, and the words under it. The way to the app has a line of
 * its own: run into a word, it is no link in some messengers.
 */
export function getShareContent({ type, mealData, days = 0 }: ShareRouteParams, t: TFunction) {
  if (type === 'scannedFood') {
    return {
      title: t('scanResults', { value: Math.round(mealData?.macrosTotal?.kcal ?? 0) }),
      message: `${t('newScanResultsDescription')}\n${LINK}`,
    };
  }
  return {
    title: t(days === 1 ? 'shareStreakTitleForOneDay' : 'shareStreakTitle', { days }),
    message: `${t('shareStreakDescription')}\n${LINK}`,
  };
}
