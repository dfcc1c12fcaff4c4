/*
 * Derives the selectable diets from the `DietType` enum, in its order.
 */
import { DietType } from '@/app/state/userProperties/enums';

/**
 * Custom is taken out because it has no texts under the shared translation keys.
 */
const { custom, ...diets } = DietType;

export interface Diet {
  /** Part of the translation keys. */
  key: keyof typeof diets;
  value: Exclude<DietType, DietType.custom>;
}

/**
 * `Object.entries` widens the keys to `string`. The cast restores their types and declares a first
 * item, which `DietTypeScreen` uses as its fallback.
 */
export const DIETS = Object.entries(diets).map(([key, value]) => ({ key, value })) as [
  Diet,
  ...Diet[],
];
