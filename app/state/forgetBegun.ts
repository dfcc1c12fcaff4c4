import { begun, type Begun } from './begun';
import { getPersistor } from './store';

/** Forgets what was finished or given up, once what came of it is stored. */
export async function forgetBegun(name: Begun) {
  const last = JSON.stringify(begun.get(name));
  const persistor = await getPersistor();
  await persistor.flush();
  // Meanwhile somebody may have begun anew.
  if (JSON.stringify(begun.get(name)) === last) begun.keep(name, undefined);
}
