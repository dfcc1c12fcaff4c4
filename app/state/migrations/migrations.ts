import { type Migrations } from '../persistence/persistor';
import { migration2 } from './migration2';
import { migration3 } from './migration3';
import { migration4 } from './migration4';
import { migration5 } from './migration5';
import { migration6 } from './migration6';
import { migration7 } from './migration7';

/** Migrations by version. The last version is the current one. */
export const migrations: Migrations = {
  1: state => state,
  2: migration2,
  3: migration3,
  4: migration4,
  5: migration5,
  6: migration6,
  7: migration7,
};
