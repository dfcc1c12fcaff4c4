import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getLatestPhoto } from '@/platform/camera/latestPhoto';

/** The newest photo of the phone's library, where the app may see it. */
export function useLatestPhoto(isWanted: boolean) {
  const isFocused = useIsFocused();
  const [latest, setLatest] = useState<string>();

  // It only decorates a button: without it there is an icon.
  const load = (mayAsk: boolean) =>
    void getLatestPhoto(mayAsk).then(
      uri => uri && setLatest(uri),
      () => {},
    );

  useEffect(() => {
    if (isWanted && isFocused) load(false);
  }, [isWanted, isFocused]);

  return { latest, askForLatest: () => isWanted && load(true) };
}
