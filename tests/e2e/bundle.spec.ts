/*
 * Checks that the key of the vision model stays out of everything a client can download, first in
 * the files of `dist`, then in a module served by a running bundler. The first test only reads
 * `dist`, so the app has to be bundled beforehand. The second starts the Expo CLI as a child
 * process on a free port, with the key in its environment, and kills it in the end, even after a
 * failure.
 */
import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { createServer, type AddressInfo } from 'node:net';
import { join, resolve } from 'node:path';
import { expect, test } from '@playwright/test';

const ROOT = resolve(__dirname, '../..');
/** The value of `MODEL_KEY` while `scripts/lib/bundle.mjs` bundles the app. */
const SECRET = 'secret-of-the-local-back-end';

test('no bundle contains the key of the vision model', () => {
  const files = readdirSync(join(ROOT, 'dist'), { recursive: true, encoding: 'utf8' }).filter(
    file => /\.(js|json|html)$/.test(file),
  );
  // An empty or incomplete `dist` would let the search below pass without searching anything.
  expect(files).toContain(join('web', 'index.html'));
  const exposed = files.filter(file => readFileSync(join(ROOT, 'dist', file)).includes(SECRET));
  expect(exposed).toEqual([]);
});

async function findFreePort() {
  const server = createServer();
  // Port 0 lets the operating system choose a free port. The server closes before the bundler
  // takes it over.
  await new Promise<void>(onListening => server.listen(0, onListening));
  const { port } = server.address() as AddressInfo;
  await new Promise(onClose => server.close(onClose));
  return port;
}

test('the bundler serves the local back end, but not its key', async () => {
  const port = await findFreePort();
  const bundler = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'start', '--port', String(port)],
    {
      cwd: ROOT,
      env: {
        ...process.env,
        CI: 'true',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        EXPO_PUBLIC_SHARE_URL: 'https://public.example',
        MODEL_KEY: SECRET,
      },
      stdio: 'ignore',
    },
  );
  try {
    const address = `http://localhost:${port}`;
    // Requests fail until the bundler listens, so the whole block is retried.
    await expect(async () => {
      // iOS only plays videos from servers that support ranges.
      const video = await fetch(`${address}/yoga/ex_1.mp4`, { headers: { Range: 'bytes=4-7' } });
      // Bytes 4 to 7 of an MP4 file hold the type of its first box. A server that ignores the
      // range would return the whole file instead.
      expect(await video.text()).toBe('ftyp');
    }).toPass();
    // In development, bundles contain the build settings in this module.
    const module = 'node_modules/expo/virtual/env.bundle?platform=ios&dev=true';
    const bundle = await (await fetch(`${address}/${module}`)).text();
    // Shows that the module does contain the environment, without which the missing key would
    // prove nothing.
    expect(bundle).toContain('https://public.example');
    expect(bundle).not.toContain(SECRET);
  } finally {
    bundler.kill();
  }
});
