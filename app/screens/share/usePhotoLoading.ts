import { useState } from 'react';

/** Longer than any photo on the phone takes; one that has got lost never comes. */
const PATIENCE_MS = 3000;

/** Lets the picture be drawn only once its photo is there. */
export function usePhotoLoading(hasPhoto: boolean) {
  const [loading] = useState(() => {
    let onLoad = () => {};
    const whenLoaded = new Promise<void>(resolve => {
      onLoad = resolve;
      if (!hasPhoto) resolve();
      else setTimeout(resolve, PATIENCE_MS);
    });
    return { whenLoaded, onLoad };
  });
  return loading;
}
