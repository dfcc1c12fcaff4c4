interface TextTree {
  [key: string]: string | TextTree;
}

/** Joins two layers of one language group by group, so that both may add to the same group. */
export function mergeLocaleLayers<App extends object, Shared extends object>(
  appTable: App,
  sharedLayer: Shared,
): App & Shared {
  return merge(appTable as TextTree, sharedLayer as TextTree) as App & Shared;
}

function merge(below: TextTree, above: TextTree): TextTree {
  const merged = { ...below };
  for (const [key, value] of Object.entries(above)) {
    const present = merged[key];
    merged[key] =
      typeof present === 'object' && typeof value === 'object' ? merge(present, value) : value;
  }
  return merged;
}
