import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getLatestPhoto } from '@/platform/camera/latestPhoto';

/** Newest photo of the library, if the app has access. */
export function useLatestPhoto(isWanted: boolean) {
  const isFocused = useIsFocused();
  const [latest, setLatest] = useState<string>();

  // Ignores errors: without a photo the button shows an icon.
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
