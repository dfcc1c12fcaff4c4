/** Deep links are handled by `DeepLinkQueue`. */
export const linking = undefined;
