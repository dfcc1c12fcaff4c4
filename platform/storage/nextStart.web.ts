import { localTexts } from './localTexts';

const KEY = 'nextStart';
/** Marks the tab whose text outlives it, also through its reloads. */
const LASTING = 'nextStartLasts';

const isLasting = () => sessionStorage.getItem(LASTING) !== null;

const untilTheTabCloses = () => new Promise<void>(() => {});

/** Makes the first open tab the lasting one, and gives it what the last such tab has left. */
async function settle() {
  // Only safe addresses have locks.
  const locks = globalThis.navigator?.locks;
  if (!locks) return;
  if (isLasting()) return void locks.request(KEY, untilTheTabCloses);
  await new Promise<void>((resolve, reject) => {
    const inherit = (lock: unknown) => {
      resolve();
      if (!lock) return undefined;
      sessionStorage.setItem(LASTING, 'yes');
      const left = localTexts.getItem(KEY);
      if (left !== null) sessionStorage.setItem(KEY, left);
      return untilTheTabCloses();
    };
    locks.request(KEY, { ifAvailable: true }, inherit).catch(reject);
  });
}

/** Each tab leaves a text of its own, which outlives a reload; the first one's outlives the tab, too. */
export const nextStart = {
  /** By then the text can be taken. Where a browser forbids all this, there is none. */
  ready: settle().catch(() => {}),
  leave(text: string) {
    sessionStorage.setItem(KEY, text);
    if (isLasting()) localTexts.setItem(KEY, text);
  },
  take(): string | undefined {
    const text = sessionStorage.getItem(KEY) ?? undefined;
    sessionStorage.removeItem(KEY);
    if (isLasting()) localTexts.removeItem(KEY);
    return text;
  },
};
