import { CURRENT_VERSION } from '@/app/state/migrations/migrations';
import { serializeStore } from '@/app/state/persistence/serialization';
import { type LogStorage } from '@/platform/storage/types';

/** Replaces the stored log, as the app does when it compacts it. */
export async function writeStore(storage: LogStorage, slices: object, version = CURRENT_VERSION) {
  const log = await serializeStore({ version, ...slices });
  const finish = await storage.replace(log);
  await finish('');
  // Moves a file into its place.
  await storage.read();
}
