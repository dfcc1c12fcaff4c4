import { safeLocalStorage } from './safeLocalStorage';

const KEY = 'nextStart';
/** In `sessionStorage`: the tab's key, and a copy that only exists while the page reloads. */
const TAB = 'nextStartKey';
const RELOADED_TAB = 'nextStartOfTab';

let own = `${KEY}.${Math.random()}`;

const findAll = () => [
  own,
  ...Object.keys(safeLocalStorage.isAllowed() ? localStorage : {}).filter(key =>
    key.startsWith(KEY),
  ),
];

/** Holds the key's lock until the page is closed. Resolves to false if another tab has it. */
const hold = (key: string) =>
  new Promise<boolean>((resolve, reject) => {
    const keep = (lock: Lock | null) => {
      resolve(lock !== null);
      return lock && new Promise(() => {});
    };
    navigator.locks.request(key, { ifAvailable: true }, keep).catch(reject);
  });

/**
 * Restores the tab's drafts after a reload, or after the browser has discarded the page. A new tab
 * adopts the drafts of a closed one.
 */
async function settle() {
  const reloaded = sessionStorage.getItem(RELOADED_TAB);
  const former = reloaded ?? sessionStorage.getItem(TAB);
  sessionStorage.removeItem(RELOADED_TAB);
  addEventListener('pagehide', () => sessionStorage.setItem(RELOADED_TAB, own));
  // Undefined in insecure contexts.
  const { locks } = navigator;
  if (reloaded) {
    own = reloaded;
    // The previous page may still hold the lock for a moment.
    void locks.request(own, () => new Promise(() => {}));
  } else if (former && (await hold(former))) {
    own = former;
  } else {
    // A new tab, or a duplicate that has copied the key.
    await hold(own);
  }
  sessionStorage.setItem(TAB, own);
  if (former) return;
  for (const left of findAll()) {
    if (safeLocalStorage.getItem(own)) return;
    await locks.request(left, { ifAvailable: true }, lock => {
      if (!lock) return;
      draftStorage.write(safeLocalStorage.getItem(left) ?? '');
      safeLocalStorage.removeItem(left);
    });
  }
}

/** Each tab has its own drafts, which remain after it is closed. */
export const draftStorage = {
  /** Resolves when the drafts can be read. There are none if the browser blocks its storage. */
  ready: settle().catch(() => {}),
  read: () => safeLocalStorage.getItem(own) ?? '',
  write: (text: string) =>
    text ? safeLocalStorage.setItem(own, text) : safeLocalStorage.removeItem(own),
  readAll: () => findAll().map(safeLocalStorage.getItem).join('\n'),
  clearAll: () => findAll().forEach(safeLocalStorage.removeItem),
};
