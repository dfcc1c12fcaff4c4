import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { migrations } from '@/app/state/migrations/migrations';
import { serializeStore } from '@/app/state/persistence/serialization';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createNodeFileSystem } from '@/platform/storage/nodeFileSystem';

const NAME = 'persist-trivelon';

/** Creates the files of a phone whose user has completed the onboarding, by URI. */
export async function createOnboardedDisk({ userProperties, ...slices } = {}) {
  const version = Math.max(...Object.keys(migrations).map(Number));
  const folder = await mkdtemp(join(tmpdir(), 'onboarded-'));
  const { lines, archive } = serializeStore(version, {
    root: 'app',
    ...slices,
    userProperties: { calorieNorm: 1500, ...userProperties },
  });
  await createFileStorage(NAME, createNodeFileSystem(folder)).replace(lines, archive);
  const file = await readFile(join(folder, NAME));
  await rm(folder, { recursive: true });
  return new Map([[`file:///data/files/persistStore/${NAME}`, file]]);
}
