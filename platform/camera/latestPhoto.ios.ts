import {
  AssetField,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';

/** Resolves to `undefined` without permission, which is only requested if `shouldRequest`. */
export async function getLatestPhoto(shouldRequest: boolean): Promise<string | undefined> {
  const { granted, canAskAgain } = await getPermissionsAsync();
  const isAllowed =
    granted || (shouldRequest && canAskAgain && (await requestPermissionsAsync()).granted);
  if (!isAllowed) return undefined;
  const [photo] = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(1)
    .exe();
  // On iOS, the ID is a `ph://` URI.
  return photo?.id;
}
