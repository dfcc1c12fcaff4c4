import { sanitizeDay } from '@/app/state/meals/sanitizeDay';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { type SavedState } from '@/app/state/rootReducer';
import { createYieldToMain } from '@/app/state/yieldToMain';
import { type Archive, type NewLog } from '@/platform/storage/types';
import { getArchivedLine, makeMealsLazy } from './lazyMeals';
import { decodeLine, encodeLine, encodeLines, encodeVersion, LINE_END } from './lines';
import { applyPatch, isEntitySlice, type Patch, type PlainObject } from './patches';

const DIARY = 'mealsDiary' satisfies keyof SavedState;

/** Stored like a slice: the archived days, with the range of their line instead of their meals. */
const ARCHIVED_DAYS = 'archivedDays';

/** The last app version stored an index of its archive under this name. */
const OLD_INDEX = 'table';

/** The meals of this many latest days are always parsed at startup. */
const LATEST_DAYS = 28;

/** Returns the line for the archive, or undefined if the day has to be parsed at startup. */
function serializeDay(day: MealsDiaryDay): string | undefined {
  const line = getArchivedLine(day);
  if (line !== undefined) return line ? line + LINE_END : undefined;
  // Invalid days are sanitized when they are read, which needs every meal.
  const canBeLazy = day.meals?.length > 0 && sanitizeDay(day) === day;
  return canBeLazy ? encodeLine([[[DIARY, 'entities', day.date], day]]) : undefined;
}

/** Copies the day without parsing its meals. */
function replaceMeals(day: MealsDiaryDay, range: [from: number, to: number]) {
  const keys = Object.keys(day) as (keyof MealsDiaryDay)[];
  return Object.fromEntries(keys.map(key => [key, key === 'meals' ? range : day[key]]));
}

/** Serializes all slices, and the version among them, without blocking the app. */
export async function serializeStore({ version, ...slices }: PlainObject): Promise<NewLog> {
  const yieldToMain = createYieldToMain();
  const archive: string[] = [];
  let archiveLength = 0;
  const archivedDays = new Map<unknown, Patch>();
  const diary = slices[DIARY];
  for (const date of isEntitySlice(diary) ? diary.ids.slice(0, -LATEST_DAYS) : []) {
    const day = (diary as PlainObject & { entities: Record<string, MealsDiaryDay> }).entities[date];
    const line = day && serializeDay(day);
    if (!line) continue;
    archive.push(line);
    const indexed = replaceMeals(day, [archiveLength, (archiveLength += line.length)]);
    archivedDays.set(day, [[ARCHIVED_DAYS, 'entities', date], indexed]);
    await yieldToMain();
  }

  const lines = [encodeVersion(version, '[')];
  for (const [name, slice] of Object.entries(slices)) {
    if (slice === undefined) continue;
    const { ids, entities } = isEntitySlice(slice) ? slice : { ids: [], entities: {} };
    lines.push(encodeLine([[[name], isEntitySlice(slice) ? { ...slice, entities: {} } : slice]]));
    const patches = ids.map(
      (id): Patch => archivedDays.get(entities[id]) ?? [[name, 'entities', id], entities[id]],
    );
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
  /** Without it, the lines have to include all days. */
  archive?: Archive;
  parsed?: unknown[];
  /** Called when the meals of an archived day turn out to be damaged. */
  onDamaged?(record: string): void;
}

/** Returns all slices, and the version among them. */
export function readLines(text: string, { before, archive, parsed, onDamaged }: ReadOptions = {}) {
  const slices = { ...before };
  const copiedSlices = new Set<string>();
  /** Paths of damaged records that no later line has replaced. */
  const lost = new Set<string>();
  const deleted = new Set<string>();
  let isDamaged = false;
  let hasIndex = false;

  function openDay(date: string, day: PlainObject) {
    const path = [DIARY, 'entities', date];
    const diary = slices[DIARY];
    if (!archive && isEntitySlice(diary) && date in diary.entities) return;
    const [from, to] = day.meals as [number, number];
    makeMealsLazy(day, () => {
      const line = archive?.read(from, to).trim() ?? '';
      try {
        // Only verifies the checksum.
        decodeLine(line, []);
        return line;
      } catch {
        onDamaged?.(path.join());
        return '';
      }
    });
    apply([path, day]);
    hasIndex = true;
    if (!archive) lost.add(path.join());
  }

  function apply(patch: Patch) {
    const [path, value] = patch;
    const [name = '', , id] = path;
    if (name === ARCHIVED_DAYS && id) openDay(id, value as PlainObject);
    if (name === ARCHIVED_DAYS || name === OLD_INDEX) return;
    const slice = slices[name];
    if (isEntitySlice(slice) && !copiedSlices.has(name))
      slices[name] = { ...slice, entities: { ...slice.entities } };
    copiedSlices.add(name);
    applyPatch(slices, patch);
    if (lost.size > 0) lost.delete(path.join());
    if (patch.length === 1) deleted.add(path.join());
  }

  let lineCount = 0;
  for (const untrimmed of text.split('\n')) {
    const line = untrimmed.trim();
    // Lines that start with a tab belong to `platform/storage`.
    if (!line || untrimmed.startsWith('\t')) continue;
    try {
      decodeLine(line, parsed?.[lineCount++]).forEach(apply);
    } catch {
      isDamaged = true;
      for (const [, path = ''] of line.matchAll(/\[\["([^\]]+)"\]/g))
        lost.add(path.replaceAll('","', ','));
      // The line may have contained others, too.
      lost.add('');
    }
  }
  if (isDamaged)
    for (const record of findMissingRecords(slices)) if (!deleted.has(record)) lost.add(record);
  return { slices, lost, isDamaged, hasIndex };
}
