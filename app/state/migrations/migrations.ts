import { type PlainObject } from '../persistence/patches';
import { migration2 } from './migration2';
import { migration3 } from './migration3';
import { migration4 } from './migration4';
import { migration5 } from './migration5';
import { migration6 } from './migration6';
import { migration7 } from './migration7';

/** Migrations by version. The last version is the current one. */
export const migrations: Record<number, (state: PlainObject) => PlainObject> = {
  1: state => state,
  2: migration2,
  3: migration3,
  4: migration4,
  5: migration5,
  6: migration6,
  7: migration7,
};

export const CURRENT_VERSION = Math.max(...Object.keys(migrations).map(Number));

export const migrate = (slices: PlainObject, fromVersion: number) =>
  Object.entries(migrations)
    .filter(([version]) => Number(version) > fromVersion)
    .reduce((state, [, migration]) => migration(state), slices);
