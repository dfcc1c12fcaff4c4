import { isTree, type Tree } from '../storeFile/edits';

/** Stored data of older versions: nothing about its shape is certain. */
export const asTree = (value: unknown): Tree => (isTree(value) ? value : {});

export const asList = (value: unknown): Tree[] =>
  Array.isArray(value) ? value.filter(isTree) : [];

export const mapValues = (tree: Tree, change: (value: unknown, key: string) => unknown): Tree =>
  Object.fromEntries(Object.entries(tree).map(([key, value]) => [key, change(value, key)]));

export function without(tree: Tree, ...fields: string[]): Tree {
  const rest = { ...tree };
  for (const field of fields) delete rest[field];
  return rest;
}
