import { DietType } from '@/app/state/userProperties/enums';

const { custom, ...diets } = DietType;

export interface Diet {
  /** Of its texts. */
  key: keyof typeof diets;
  value: Exclude<DietType, DietType.custom>;
}

/** In the order of the menus. */
export const DIETS = Object.entries(diets).map(([key, value]) => ({ key, value })) as [
  Diet,
  ...Diet[],
];
