import { ConfigNames } from '@/framework/remoteConfig/ConfigNames';
import { RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

/** Requires the remote flag, so that a link alone can't lock users out of the app. */
export const isHardUpdate = (param: string | undefined) =>
  param === 'true' &&
  RemoteConfig.getValueLikeBoolean(ConfigNames.TRV_SHOW_HARD_UPDATE_SCREEN) === true;

export function isHardUpdateShown() {
  const route = navigationRef.getCurrentRoute();
  if (route?.name !== NavigatorScreens.UpdateRequest) return false;
  return isHardUpdate((route.params as { isHardUpdate?: string } | undefined)?.isHardUpdate);
}
