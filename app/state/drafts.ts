import { reportError } from '@/platform/errors/errors';
import { onNextBackground } from '@/platform/foreground';
import { draftStorage } from '@/platform/storage/draftStorage';
import { isPlainObject } from './persistence/patches';
import { runAfterStartup } from './runAfterStartup';

/** What somebody can begin and leave unfinished. */
export type DraftKey =
  'meals' | 'entry' | 'activity' | 'weighing' | 'signIn' | 'questionnaire' | 'webQuestionnaire';

type Kept = Partial<Record<DraftKey, unknown>> & {
  /** How many starts in a row no screen has outlived that keeps any of it. */
  failures?: number;
};

/** The `dataId` of the stored data that drafts are saved and restored with. */
let dataId: string | undefined;

function read(): Kept {
  try {
    const stored: unknown = JSON.parse(draftStorage.read() || '{}');
    const { dataId: savedWith, ...kept } = isPlainObject(stored) ? stored : {};
    return savedWith === dataId ? kept : {};
  } catch (error) {
    reportError(error, 'warning');
    return {};
  }
}

function write(kept: Kept) {
  const isEmpty = JSON.stringify(kept) === '{}';
  try {
    draftStorage.write(isEmpty ? '' : JSON.stringify({ ...kept, dataId }));
  } catch (error) {
    // Full or forbidden: it lives as long as the app.
    reportError(error, 'warning');
  }
}

/** What is begun lies here until it is finished or given up, through a reload and a closed app. */
export const drafts = {
  /** By then it is known what the last start has left. */
  ready: draftStorage.ready,
  get: (name: DraftKey): unknown => read()[name],
  /** Takes the place of what was kept before; undefined once it is finished or given up. */
  save(name: DraftKey, value: unknown) {
    const { failures: _, ...kept } = read();
    if (kept[name] !== value) write({ ...kept, [name]: value });
  },
  /**
   * Before any of it comes back: what two starts have failed by is left out, and drafts of data that
   * were deleted since.
   */
  guardRestore(currentDataId?: string) {
    dataId = currentDataId;
    const { failures = 0, ...kept } = read();
    if (Object.keys(kept).length === 0) write({});
    // An activity waits until its sheet is opened.
    if (!Object.keys(kept).some(name => name !== 'activity')) return;
    write(failures < 2 ? { ...kept, failures: failures + 1 } : {});
    // A start that is cut short hasn't failed.
    runAfterStartup(onNextBackground(() => read().failures && write({ ...read(), failures })));
  },
  /** As text, whichever tab has begun it. */
  readAll: draftStorage.readAll,
  clearAll(nextDataId?: string) {
    dataId = nextDataId;
    draftStorage.clearAll();
  },
};
