import { expect, it, vi } from 'vitest';

it('reads the configuration, and hides it from child processes', async () => {
  vi.stubEnv('MODEL_URL', 'http://localhost:1234/v1');
  vi.stubEnv('MODEL_KEY', 'secret-key');
  vi.stubEnv('PRODUCTS_URL', 'off');
  const { readServerConfig } = await import('./serverConfig.mjs');
  const { run } = await import('./run.mjs');
  expect(readServerConfig()).toMatchObject({ model: { key: 'secret-key' }, products: undefined });

  const { output } = await run('node', ['-p', 'JSON.stringify(process.env)']);
  // Expo would load missing variables from `.env`.
  expect(JSON.parse(output)).toMatchObject({ MODEL_URL: '', MODEL_KEY: '', PRODUCTS_URL: '' });
  expect(output).not.toContain('secret-key');
});

it('reads an empty setting in `.env` as empty, not as the next line', async () => {
  vi.resetModules();
  for (const name of ['MODEL_URL', 'MODEL_KEY', 'PRODUCTS_URL']) vi.stubEnv(name, undefined);
  vi.doMock('node:fs', () => ({
    existsSync: () => true,
    readFileSync: () => 'MODEL_URL=http://localhost:1234/v1\nMODEL_KEY=\nPRODUCTS_URL=off\n',
  }));
  vi.doMock('./install.mjs', () => ({ ROOT: '' }));
  const { readServerConfig } = await import('./serverConfig.mjs');
  expect(readServerConfig()).toMatchObject({ model: { key: '' }, products: undefined });
});
