import { sanitizeDay } from '@/app/state/meals/sanitizeDay';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { type SavedState } from '@/app/state/rootReducer';
import { type NewLog, type StoredLog } from '@/platform/storage/types';
import { createYieldToMain } from '@/platform/yieldToMain';
import { getArchivedLine, makeMealsLazy } from './lazyMeals';
import {
  decodeLine,
  encodeLine,
  encodeLines,
  encodeVersion,
  isChecksumValid,
  LINE_END,
} from './lines';
import { applyPatch, diffState, isEntitySlice, type Patch, type PlainObject } from './patches';

const DIARY = 'mealsDiary' satisfies keyof SavedState;

/** Stored like a slice: the archived days, with the range of their line instead of their meals. */
const ARCHIVED_DAYS = 'archivedDays';

/** Test builds until 26 December 2026 stored an index of their archive under this name. */
const OLD_INDEX = 'table';

/** The meals of this many latest days are always parsed at startup. */
const LATEST_DAYS = 28;

/** Returns the line for the archive, or '' if the day has no meals or must be parsed at startup. */
function serializeDay(day: MealsDiaryDay): string {
  const line = getArchivedLine(day);
  // The line is empty if it was damaged.
  if (line !== undefined) return line && line + LINE_END;
  // Invalid days are sanitized when they are read, which needs every meal.
  const canBeLazy = day.meals?.length > 0 && sanitizeDay(day) === day;
  return canBeLazy ? encodeLine([[[DIARY, 'entities', day.date], day]]) : '';
}

/** Copies the day without parsing its meals. */
function replaceMeals(day: MealsDiaryDay, range: [from: number, to: number]) {
  const keys = Object.keys(day) as (keyof MealsDiaryDay)[];
  return Object.fromEntries(keys.map(key => [key, key === 'meals' ? range : day[key]]));
}

/** Serializes all slices, and the version among them, without blocking the app. */
export async function serializeStore({ version, ...slices }: PlainObject): Promise<NewLog> {
  const yieldToMain = createYieldToMain();
  const { ids = [] } = (slices[DIARY] ?? {}) as Partial<MealsDiaryState>;
  const archivableDays = new Set(ids.slice(0, -LATEST_DAYS));
  const archive: string[] = [];
  let archiveLength = 0;

  async function archiveDay(patch: Patch): Promise<Patch> {
    const [[name, , date = ''], record] = patch;
    const day = record as MealsDiaryDay;
    const line = name === DIARY && archivableDays.has(date) && serializeDay(day);
    if (!line) return patch;
    await yieldToMain();
    archive.push(line);
    const range: [number, number] = [archiveLength, (archiveLength += line.length)];
    return [[ARCHIVED_DAYS, 'entities', date], replaceMeals(day, range)];
  }

  const lines = [encodeVersion(version, '[')];
  for (const [name, slice] of Object.entries(slices)) {
    const before = isEntitySlice(slice) ? { [name]: { ids: [], entities: {} } } : {};
    // The IDs reveal which records are missing if their line is damaged.
    if (isEntitySlice(slice)) lines.push(encodeLine([[[name, 'ids'], slice.ids]]));
    const patches: Patch[] = [];
    for (const patch of diffState(before, { [name]: slice })) patches.push(await archiveDay(patch));
    for (const line of encodeLines(patches)) {
      lines.push(line);
      await yieldToMain();
    }
  }
  // Repeated, in case the first line is damaged.
  lines.push(encodeVersion(version));
  return { lines, archive };
}

/** Returns records that are listed in `ids`, but whose whole line is missing. */
const findMissingRecords = (slices: PlainObject) =>
  Object.entries(slices).flatMap(([name, slice]) =>
    isEntitySlice(slice)
      ? slice.ids.filter(id => !(id in slice.entities)).map(id => `${name},entities,${id}`)
      : [],
  );

interface ReadOptions {
  /** The state before the lines, which isn't mutated. */
  before?: PlainObject;
  archive?: StoredLog['archive'];
  /** Called when the meals of an archived day turn out to be damaged. */
  onDamaged?(record: string): void;
}

/**
 * Returns all slices, the version among them, and the paths of damaged records that no later line
 * has replaced. If there are any, one path is '', since the damaged lines may have had others.
 */
export function readLines(text: string, { before, archive, onDamaged }: ReadOptions = {}) {
  const slices = { ...before };
  const copiedSlices = new Set<string>();
  const lost = new Set<string>();
  const deleted = new Set<string>();

  function applyArchivedDay([[, , date = ''], record]: Patch) {
    const path = [DIARY, 'entities', date];
    const diary = slices[DIARY];
    if (isEntitySlice(diary) && date in diary.entities) return;
    const day = record as PlainObject;
    const [from, to] = day.meals as [number, number];
    makeMealsLazy(day, () => {
      const line = archive?.read(from, to).trim() ?? '';
      if (isChecksumValid(line)) return line;
      onDamaged?.(path.join());
      return '';
    });
    apply([path, day]);
  }

  function apply(patch: Patch) {
    const [path] = patch;
    const [name = ''] = path;
    if (name === OLD_INDEX) return;
    if (name === ARCHIVED_DAYS) return applyArchivedDay(patch);
    const slice = slices[name];
    if (isEntitySlice(slice) && !copiedSlices.has(name))
      slices[name] = { ...slice, entities: { ...slice.entities } };
    copiedSlices.add(name);
    applyPatch(slices, patch);
    if (lost.size > 0) lost.delete(path.join());
    if (patch.length === 1) deleted.add(path.join());
  }

  for (const line of text.split('\n')) {
    // Lines that start with a tab belong to `platform/storage`.
    if (!line.trim() || line.startsWith('\t')) continue;
    try {
      decodeLine(line.trim()).forEach(apply);
    } catch {
      for (const [, path = ''] of line.matchAll(/\[\["([^\]]+)"\]/g))
        lost.add(path.replaceAll('","', ','));
      lost.add('');
    }
  }
  if (lost.size > 0)
    for (const path of findMissingRecords(slices)) if (!deleted.has(path)) lost.add(path);
  return { slices, lost };
}

/** Reads the archive only if its index can't be used. The log should then be replaced. */
export function readLog({ lines, archive }: StoredLog, options: ReadOptions) {
  const log = readLines(lines, { ...options, archive });
  // Test builds wrote another index, and a damaged line may have belonged to this one.
  const hasIndex = !archive || (log.lost.size === 0 && lines.includes(ARCHIVED_DAYS));
  return { ...(hasIndex ? log : readLines(archive.readAll(), { ...options, archive })), hasIndex };
}
