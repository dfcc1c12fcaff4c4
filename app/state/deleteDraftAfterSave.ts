import { drafts, type DraftKey } from './drafts';
import { getPersistor } from './store';

/** Forgets what was finished or given up, once what came of it is stored. */
export async function deleteDraftAfterSave(name: DraftKey) {
  const last = JSON.stringify(drafts.get(name));
  const persistor = await getPersistor();
  await persistor.flush();
  // Meanwhile somebody may have begun anew.
  if (JSON.stringify(drafts.get(name)) === last) drafts.save(name, undefined);
}
