import { isPlainObject, type PlainObject } from '../persistence/patches';

/** Stored data of older versions can have any shape. */
export const toPlainObject = (value: unknown): PlainObject => (isPlainObject(value) ? value : {});

export const toObjectList = (value: unknown): PlainObject[] =>
  Array.isArray(value) ? value.filter(isPlainObject) : [];

export const mapValues = (
  object: PlainObject,
  change: (value: unknown, key: string) => unknown,
): PlainObject =>
  Object.fromEntries(Object.entries(object).map(([key, value]) => [key, change(value, key)]));

export function without(object: PlainObject, ...fields: string[]): PlainObject {
  const rest = { ...object };
  for (const field of fields) delete rest[field];
  return rest;
}
