import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getLatestPhoto } from '@/platform/camera/latestPhoto';

/** Newest photo of the library. Access to it is only requested by `requestLatestPhoto`. */
export function useLatestPhoto(isEnabled: boolean) {
  const isFocused = useIsFocused();
  const [latestPhoto, setLatestPhoto] = useState<string>();

  // Ignores errors: without a photo the button shows an icon.
  const load = (canRequestPermission: boolean) =>
    void getLatestPhoto(canRequestPermission).then(
      uri => uri && setLatestPhoto(uri),
      () => {},
    );

  useEffect(() => {
    if (isEnabled && isFocused) load(false);
  }, [isEnabled, isFocused]);

  return { latestPhoto, requestLatestPhoto: () => isEnabled && load(true) };
}
