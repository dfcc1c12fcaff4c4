import { type TFunction } from 'i18next';
import { settings } from '@/platform/settings';
import { type ShareRouteParams } from '@/app/ui/navigation/routeParams';

const LINK = `${settings.SHARE_URL}?campaign=Sharelink`;

/** The link is on its own line: some messengers don't detect links within text. */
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
