import { safeLocalStorage } from './safeLocalStorage';

const KEY_PREFIX = 'nextStart';
/** In `sessionStorage`: the tab's key, and a copy that only exists while the page reloads. */
const TAB_KEY = 'nextStartKey';
const RELOADED_TAB_KEY = 'nextStartOfTab';

let tabKey = `${KEY_PREFIX}.${Math.random()}`;

const findKeys = () => [
  tabKey,
  ...Object.keys(safeLocalStorage.isAllowed() ? localStorage : {}).filter(key =>
    key.startsWith(KEY_PREFIX),
  ),
];

/** Holds the key's lock until the page is closed. Resolves to false if another tab has it. */
const holdLock = (key: string) =>
  new Promise<boolean>((resolve, reject) => {
    const handleLock = (lock: Lock | null) => {
      resolve(lock !== null);
      return lock && new Promise(() => {});
    };
    navigator.locks.request(key, { ifAvailable: true }, handleLock).catch(reject);
  });

/**
 * Restores the tab's drafts after a reload, or after the browser has discarded the page. A new tab
 * adopts the drafts of a closed one.
 */
async function restoreDrafts() {
  const reloadedKey = sessionStorage.getItem(RELOADED_TAB_KEY);
  const previousKey = reloadedKey ?? sessionStorage.getItem(TAB_KEY);
  sessionStorage.removeItem(RELOADED_TAB_KEY);
  addEventListener('pagehide', () => sessionStorage.setItem(RELOADED_TAB_KEY, tabKey));
  // Undefined in insecure contexts, where drafts are only restored after a reload.
  const { locks } = navigator;
  if (reloadedKey) {
    tabKey = reloadedKey;
    // The previous page may still hold the lock for a moment.
    void locks.request(tabKey, () => new Promise(() => {}));
  } else if (previousKey && (await holdLock(previousKey))) {
    tabKey = previousKey;
  } else {
    // A new tab, or a duplicate that has copied the key.
    await holdLock(tabKey);
  }
  sessionStorage.setItem(TAB_KEY, tabKey);
  if (previousKey) return;
  for (const key of findKeys()) {
    if (safeLocalStorage.getItem(tabKey)) return;
    await locks.request(key, { ifAvailable: true }, lock => {
      if (!lock) return;
      draftStorage.write(safeLocalStorage.getItem(key) ?? '');
      safeLocalStorage.removeItem(key);
    });
  }
}

/** Each tab has its own drafts, which remain after it is closed. */
export const draftStorage = {
  /** Resolves when the drafts can be read. There are none if the browser blocks its storage. */
  ready: restoreDrafts().catch(() => {}),
  read: () => safeLocalStorage.getItem(tabKey) ?? '',
  write: (text: string) =>
    text ? safeLocalStorage.setItem(tabKey, text) : safeLocalStorage.removeItem(tabKey),
  readAll: () => findKeys().map(safeLocalStorage.getItem).join('\n'),
  clearAll: () => findKeys().forEach(safeLocalStorage.removeItem),
};
