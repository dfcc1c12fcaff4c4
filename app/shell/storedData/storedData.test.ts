import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isDeepStrictEqual as isEqual } from 'node:util';
import { expect, it } from 'vitest';
import { drafts, type DraftKey } from '@/app/state/drafts';
import { createStore, persist } from '@/app/state/createStore';
import { CURRENT_VERSION, migrate } from '@/app/state/migrations/migrations';
import { getSavedSlices } from '@/app/state/rootReducer';
import { isEntitySlice, isPlainObject, type PlainObject } from '@/app/state/persistence/patches';
import { readLines, serializeStore } from '@/app/state/persistence/serialization';
import { draftStorage } from '@/platform/storage/draftStorage';
import { type LogStorage } from '@/platform/storage/types';
import { sampleDrafts, slices } from './sample';

const CHANGED_MESSAGE =
  'Installed apps have stored this: see “Change something stored” in CONTRIBUTING.md';
const ADDED_MESSAGE = 'Something new is stored: add it with `npx vitest run storedData -u`';

const pathOf = (name: string) => join(import.meta.dirname, name);
const toText = async (stored: object) =>
  (await serializeStore({ version: CURRENT_VERSION, ...stored })).lines.join('');

/** Returns the stored data after all migrations. Checksums reveal edited lines. */
function readStored(name: string) {
  const { slices, lost } = readLines(readFileSync(pathOf(name), 'utf8'));
  expect(lost.size, `${name} was edited. ${CHANGED_MESSAGE}`).toBe(0);
  const { version, ...stored } = slices;
  return migrate(stored, Number(version));
}

/** Call before comparing a snapshot, since updating that would hide a renamed field. */
function expectNothingLost(files: RegExp, sample: object) {
  for (const name of readdirSync(import.meta.dirname).filter(file => files.test(file)))
    expect(sample, CHANGED_MESSAGE).toMatchObject(readStored(name));
}

it('the store restores everything that this and earlier versions have saved', async () => {
  expectNothingLost(/^store\d+\.txt$/, slices);
  const text = await toText(slices);
  await expect(text, ADDED_MESSAGE).toMatchFileSnapshot(pathOf(`store${CURRENT_VERSION}.txt`));

  const store = createStore();
  const log = { lines: text, appendedLength: 0 };
  const storage: Partial<LogStorage> = { read: async () => log, watch() {} };
  await persist(store, storage as LogStorage).restore();
  expect(getSavedSlices(store.getState())).toEqual(slices);
});

it('drafts are restored as they were saved', async () => {
  expectNothingLost(/^drafts\.txt$/, sampleDrafts);
  const names = Object.keys(sampleDrafts) as DraftKey[];
  for (const name of names) drafts.save(name, sampleDrafts[name]);
  const text = await toText(JSON.parse(draftStorage.read()));
  await expect(text, ADDED_MESSAGE).toMatchFileSnapshot(pathOf('drafts.txt'));
  for (const name of names) expect(drafts.get(name)).toEqual(sampleDrafts[name]);
});

it('the sample has no field with its initial value', () => {
  const initial: PlainObject = getSavedSlices(createStore().getState());
  const sample: PlainObject = slices;
  for (const [name, slice] of Object.entries(initial)) {
    const values = sample[name];
    if (!isPlainObject(slice) || isEntitySlice(slice) || !isPlainObject(values)) continue;
    const initialFields = Object.keys(slice).filter(key => isEqual(slice[key], values[key]));
    expect(initialFields, `Give them other values in ${name}`).toEqual([]);
  }
});
