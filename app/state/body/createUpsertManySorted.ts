import { original, type Draft, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { bisect, type Dated, newestFirst } from '@/app/state/byDate';

const isUnchanged = <Entry extends object>(record: Entry, stored: Entry | undefined) =>
  stored !== undefined &&
  (Object.keys(record) as (keyof Entry)[]).every(field => record[field] === stored[field]);

/**
 * Creates an `upsertMany` reducer for records that are sorted newest first. That of the
 * entity adapter would copy and sort years of samples on each health sync.
 */
export const createUpsertManySorted =
  <Entry extends Dated>(selectId: (entry: Entry) => string) =>
  (
    state: Draft<EntityState<Entry, string>>,
    { payload }: PayloadAction<readonly Entry[] | Record<string, Entry>>,
  ) => {
    const stored = original<unknown>(state) as EntityState<Entry, string>;
    const changed = new Map<string, Entry>();
    const find = (id: string) => changed.get(id) ?? stored.entities[id];
    const ids = [...stored.ids];

    const findInsertIndex = (record: Entry) =>
      bisect(ids.length, position => {
        const other = find(ids[position] ?? '');
        return !!other && newestFirst(other, record) <= 0;
      });

    for (const record of Object.values<Entry>(payload)) {
      const id = selectId(record);
      const old = find(id);
      if (isUnchanged(record, old)) continue;
      if (old?.date !== record.date) {
        if (old) ids.splice(ids.indexOf(id), 1);
        ids.splice(findInsertIndex(record), 0, id);
      }
      changed.set(id, { ...old, ...record });
    }

    if (changed.size === 0) return;
    Object.assign(state.entities, Object.fromEntries(changed));
    if (ids.some((id, index) => id !== stored.ids[index])) state.ids = ids;
  };
