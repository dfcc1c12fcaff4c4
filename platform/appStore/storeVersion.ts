import { compareVersions } from './compareVersions';
import { isIOS } from '@/platform/os';
import { storePages } from './storePages';
import { type StoreVersionCheck, type StoreVersionRequest } from './storeVersion.types';

const APP_STORE_LOOKUP = 'https://itunes.apple.com/lookup?id=';

/** The version is the only element of a nested array in the page's data. */
const PLAY_VERSION = /\[\[\["(\d+(?:\.\d+)*)"\]\]/;

async function fetchFromStore(url: string): Promise<Response> {
  const response = await fetch(url, { cache: 'no-store' });
  if (!response.ok) throw new Error(`The store answered with status ${response.status}`);
  return response;
}

async function readAppStoreVersion(appStoreId: string): Promise<string | undefined> {
  const response = await fetchFromStore(`${APP_STORE_LOOKUP}${encodeURIComponent(appStoreId)}`);
  const { results } = (await response.json()) as { results?: { version?: string }[] };
  return results?.[0]?.version;
}

async function readPlayStoreVersion(packageName: string): Promise<string | undefined> {
  const response = await fetchFromStore(storePages.playStore(packageName));
  return PLAY_VERSION.exec(await response.text())?.[1];
}

export async function checkStoreVersion({
  version,
  appStoreId,
  packageName,
}: StoreVersionRequest): Promise<StoreVersionCheck> {
  const remote = await (isIOS()
    ? readAppStoreVersion(appStoreId)
    : readPlayStoreVersion(packageName));
  if (!remote) throw new Error("The store's page names no version");

  const comparison = compareVersions(remote, version);
  return {
    local: version,
    remote,
    result: comparison > 0 ? 'new' : comparison < 0 ? 'old' : 'equal',
  };
}
