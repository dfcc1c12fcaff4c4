let layersCount = 0;

/** Counts a layer that lies over the screens, until the returned function takes it off again. */
export function countLayer() {
  layersCount += 1;
  return () => {
    layersCount -= 1;
  };
}

/** Whether a sheet, a menu or an alert has the person's attention. */
export const isCovered = () => layersCount > 0;
