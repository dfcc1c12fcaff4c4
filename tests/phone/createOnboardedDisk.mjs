/*
 * Writes a store through the app's own file storage into a temporary folder, reads the file into
 * memory and deletes the folder. The returned map from URI to bytes has the form that
 * mockFileSystem takes as its disk. Given user properties override the default calorie norm.
 */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createNodeFileSystem } from '../nodeFileSystem';
import { writeStore } from '../writeStore';

const NAME = 'persist-trivelon';

/** Creates the files of a phone whose user has completed the onboarding, by URI. */
export async function createOnboardedDisk({ userProperties, ...slices } = {}) {
  const folder = await mkdtemp(join(tmpdir(), 'onboarded-'));
  await writeStore(createFileStorage(NAME, createNodeFileSystem(folder)), {
    root: 'app',
    ...slices,
    userProperties: { calorieNorm: 1500, ...userProperties },
  });
  const file = await readFile(join(folder, NAME));
  await rm(folder, { recursive: true });
  return new Map([[`file:///data/files/persistStore/${NAME}`, file]]);
}
