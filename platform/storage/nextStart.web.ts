import { localTexts } from './localTexts';

const KEY = 'nextStart';
const TAB = 'nextStartOfTab';

/** What this tab's text is called. */
let own = `${KEY}.${Math.random()}`;

const findAll = () => [
  own,
  ...Object.keys(localTexts.isAllowed() ? localStorage : {}).filter(key => key.startsWith(KEY)),
];

/** Finds the tab's text again after a reload. A new tab takes over what a closed one has left. */
async function settle() {
  const former = sessionStorage.getItem(TAB);
  own = former ?? own;
  // Its name lies there only between two pages: a copy of the tab would have it, too.
  sessionStorage.removeItem(TAB);
  addEventListener('pagehide', () => sessionStorage.setItem(TAB, own));
  // Only safe addresses have locks. Each tab holds its own until it closes.
  const { locks } = navigator;
  void locks.request(own, () => new Promise(() => {}));
  for (const left of findAll()) {
    if (former || localTexts.getItem(own)) return;
    await locks.request(left, { ifAvailable: true }, lock => {
      if (!lock) return;
      nextStart.leave(localTexts.getItem(left) ?? '');
      localTexts.removeItem(left);
    });
  }
}

/** Each tab leaves a text of its own, which outlives it. */
export const nextStart = {
  /** By then the text can be read. Where a browser forbids all this, there is none. */
  ready: settle().catch(() => {}),
  read: () => localTexts.getItem(own) ?? '',
  leave: (text: string) => (text ? localTexts.setItem(own, text) : localTexts.removeItem(own)),
  readAll: () => findAll().map(localTexts.getItem).join('\n'),
  clearAll: () => findAll().forEach(localTexts.removeItem),
};
