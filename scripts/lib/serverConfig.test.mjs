import { expect, it, vi } from 'vitest';
import { readServerConfig } from './serverConfig.mjs';

const file = vi.hoisted(() => ({ text: '' }));
vi.mock('node:fs', () => ({ existsSync: () => true, readFileSync: () => file.text }));

it('reads the environment first, then `.env`', () => {
  for (const name of ['MODEL_NAME', 'MODEL_KEY', 'PRODUCTS_URL']) vi.stubEnv(name, undefined);
  vi.stubEnv('MODEL_URL', 'http://localhost:1/v1');
  file.text =
    'MODEL_URL=http://localhost:2/v1\nMODEL_NAME="a b" # comment\nMODEL_KEY=\nPRODUCTS_URL=off\n';
  expect(readServerConfig()).toEqual({
    model: { url: 'http://localhost:1/v1', name: 'a b', key: '' },
    products: undefined,
  });
});
