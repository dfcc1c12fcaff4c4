import { reportError } from '@/platform/errors/errors';
import { onNextBackground } from '@/platform/foreground';
import { draftStorage } from '@/platform/storage/draftStorage';
import { isPlainObject } from './persistence/patches';
import { runAfterStartup } from './runAfterStartup';

/** Stored names. `entry` is a new meal's input, `webQuestionnaire` that of `OnboardingMini`. */
export type DraftKey =
  'meals' | 'entry' | 'activity' | 'weighing' | 'signIn' | 'questionnaire' | 'webQuestionnaire';

type SavedDrafts = Partial<Record<DraftKey, unknown>> & {
  /** Consecutive launches after which no screen has saved its draft again. */
  failures?: number;
};

/** Drafts are only restored with the data that they were created for. */
let dataId: string | undefined;

/** Returns undefined if the drafts can't be read at the moment. They must not be replaced then. */
function read(): SavedDrafts | undefined {
  let text: string;
  try {
    text = draftStorage.read();
  } catch (error) {
    reportError(error, 'warning');
    return undefined;
  }
  try {
    const stored: unknown = JSON.parse(text || '{}');
    const { dataId: savedDataId, ...savedDrafts } = isPlainObject(stored) ? stored : {};
    return savedDataId === dataId ? savedDrafts : {};
  } catch (error) {
    reportError(error, 'warning');
    return {};
  }
}

function write(savedDrafts: SavedDrafts) {
  const isEmpty = JSON.stringify(savedDrafts) === '{}';
  try {
    draftStorage.write(isEmpty ? '' : JSON.stringify({ ...savedDrafts, dataId }));
  } catch (error) {
    // If storage is full or unavailable, drafts last until the app is closed.
    reportError(error, 'warning');
  }
}

/** Unsubmitted input, which survives reloads and restarts until it is submitted or discarded. */
export const drafts = {
  /** Resolves when the drafts of the last launch can be read. */
  ready: draftStorage.ready,
  get: (name: DraftKey): unknown => read()?.[name],
  /** Replaces the draft. Pass undefined to delete it. */
  save(name: DraftKey, value: unknown) {
    const stored = read();
    if (!stored) return;
    const { failures: _, ...savedDrafts } = stored;
    if (savedDrafts[name] !== value) write({ ...savedDrafts, [name]: value });
  },
  /**
   * Call before restoring drafts. Discards them if no screen has restored them in the last two
   * launches, e.g. because restoring them crashes, or if the data they belong to was deleted.
   */
  guardRestore(currentDataId?: string) {
    dataId = currentDataId;
    const stored = read();
    if (!stored) return;
    const { failures = 0, ...savedDrafts } = stored;
    // Deletes drafts that are unreadable or belong to deleted data.
    if (Object.keys(savedDrafts).length === 0) write({});
    // The draft of an activity is only restored when its sheet is opened.
    if (!Object.keys(savedDrafts).some(name => name !== 'activity')) return;
    write(failures < 2 ? { ...savedDrafts, failures: failures + 1 } : {});
    // Leaving the app during startup doesn't count as a failure.
    const stopListening = onNextBackground(
      () => read()?.failures && write({ ...read(), failures }),
    );
    runAfterStartup(stopListening);
  },
  /** The serialized drafts of all browser tabs. */
  readAll: draftStorage.readAll,
  clearAll(nextDataId?: string) {
    dataId = nextDataId;
    draftStorage.clearAll();
  },
};
