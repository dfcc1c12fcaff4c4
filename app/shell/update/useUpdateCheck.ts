import { useEffect } from 'react';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { ConfigNames } from '@/framework/remoteConfig/ConfigNames';
import { FETCH_SUCCESS, RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { runWhenTabsFocused } from '../runWhenTabsFocused';

const isOn = (flag: string) => RemoteConfig.getValueLikeBoolean(flag) === true;

/** Opens the update screen if a remote flag requires or recommends an update. */
export function useUpdateCheck() {
  const { remoteConfigFetchingStatus } = useAppSelector(
    Selectors.PbNonPersistentSelectors.getState,
  );

  useEffect(() => {
    if (remoteConfigFetchingStatus !== FETCH_SUCCESS) return;
    const isHard = isOn(ConfigNames.TRV_SHOW_HARD_UPDATE_SCREEN);
    const openUpdateScreen = () => void LinkingUtils.openUrl(`trivelon://update-request/${isHard}`);
    if (isHard) openUpdateScreen();
    else if (isOn(ConfigNames.TRV_SHOW_SOFT_UPDATE_SCREEN))
      return runWhenTabsFocused(openUpdateScreen);
  }, [remoteConfigFetchingStatus]);
}
