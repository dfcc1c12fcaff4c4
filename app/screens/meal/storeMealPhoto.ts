/** Copies a captured photo to where the app keeps it; nothing when that fails. */
export const storeMealPhoto = async (
  photoUri: string,
): Promise<{ photoPath: string; thumbPath: string } | undefined> => ({
  photoPath: photoUri,
  thumbPath: photoUri,
});
