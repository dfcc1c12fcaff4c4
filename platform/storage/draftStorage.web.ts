import { safeLocalStorage } from './safeLocalStorage';

const KEY = 'nextStart';
/** In `sessionStorage`: the tab's key, and once more from when its page is left until the next one starts. */
const TAB = 'nextStartKey';
const RELOADED_TAB = 'nextStartOfTab';

/** The key of this tab's text. */
let own = `${KEY}.${Math.random()}`;

const findAll = () => [
  own,
  ...Object.keys(safeLocalStorage.isAllowed() ? localStorage : {}).filter(key =>
    key.startsWith(KEY),
  ),
];

/** Holds the lock of a key for as long as the page lives, unless another tab has it. */
const hold = (key: string) =>
  new Promise<boolean>((resolve, reject) => {
    const keep = (lock: Lock | null) => {
      resolve(lock !== null);
      return lock && new Promise(() => {});
    };
    navigator.locks.request(key, { ifAvailable: true }, keep).catch(reject);
  });

/**
 * Finds the tab's text again after a reload, or after the browser has killed the page. A new tab takes
 * over what a closed one has left.
 */
async function settle() {
  const reloaded = sessionStorage.getItem(RELOADED_TAB);
  const former = reloaded ?? sessionStorage.getItem(TAB);
  sessionStorage.removeItem(RELOADED_TAB);
  addEventListener('pagehide', () => sessionStorage.setItem(RELOADED_TAB, own));
  // Only safe addresses have locks.
  const { locks } = navigator;
  if (reloaded) {
    own = reloaded;
    // The page before may still have it for a moment.
    void locks.request(own, () => new Promise(() => {}));
  } else if (former && (await hold(former))) {
    own = former;
  } else {
    // A new tab, or a copy of one, which has copied its key.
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

/** Each tab leaves a text of its own, which outlives it. */
export const draftStorage = {
  /** By then the text can be read. Where a browser forbids all this, there is none. */
  ready: settle().catch(() => {}),
  read: () => safeLocalStorage.getItem(own) ?? '',
  write: (text: string) =>
    text ? safeLocalStorage.setItem(own, text) : safeLocalStorage.removeItem(own),
  readAll: () => findAll().map(safeLocalStorage.getItem).join('\n'),
  clearAll: () => findAll().forEach(safeLocalStorage.removeItem),
};
