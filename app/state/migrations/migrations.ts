import { type Migrations } from '../persistence/persistor';
import { migration2 } from './migration2';
import { migration3 } from './migration3';
import { migration4 } from './migration4';
import { migration5 } from './migration5';
import { migration6 } from './migration6';

/** What brings stored data up to each version; the last is the version that is written. */
export const migrations: Migrations = {
  1: state => state,
  2: migration2,
  3: migration3,
  4: migration4,
  5: migration5,
  6: migration6,
};
