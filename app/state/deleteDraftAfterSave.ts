import { drafts, type DraftKey } from './drafts';
import { getPersistor } from './store';

/** Saves the store first, so that a crash in between loses nothing. */
export async function deleteDraftAfterSave(name: DraftKey) {
  const submitted = JSON.stringify(drafts.get(name));
  const persistor = await getPersistor();
  await persistor.flush();
  // The user may have started a new draft in the meantime.
  if (JSON.stringify(drafts.get(name)) === submitted) drafts.save(name, undefined);
}
