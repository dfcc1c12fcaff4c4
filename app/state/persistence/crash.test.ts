import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { build } from 'vite';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { openCounter, RECORD_COUNT } from './crashTestProcess';

/** `KILLS=2000 npx vitest run crash` runs a longer test. */
const KILLS = Number(process.env.KILLS ?? 80);
/** Processes start slowly on a busy machine, so fewer are killed there. */
const MAX_DURATION_MS = KILLS * 250;
const PARALLEL_PROCESSES = 4;
const MAX_LIFETIME_MS = 60;

const folder = mkdtempSync(join(tmpdir(), 'dovu-crash-'));
afterAll(() => rmSync(folder, { recursive: true }));

beforeAll(() =>
  build({
    configFile: false,
    logLevel: 'error',
    resolve: {
      alias: { '@': resolve('.') },
      extensions: ['.web.ts', '.ts', '.js', '.json'],
    },
    ssr: { noExternal: true },
    build: {
      ssr: resolve('app/state/persistence/crashTestProcess.ts'),
      outDir: folder,
      rollupOptions: { output: { entryFileNames: 'saver.mjs' } },
    },
  }),
);

/** Returns the last number that the process reported as saved before it was killed. */
async function saveAndKill(data: string) {
  const child = spawn(process.execPath, [join(folder, 'saver.mjs'), data], {
    env: { ...process.env, IS_CRASH_TEST_PROCESS: 'yes' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  let output = '';
  child.stdout.on('data', part => (output += part));
  child.stdout.once('data', () =>
    setTimeout(() => child.kill('SIGKILL'), Math.random() * MAX_LIFETIME_MS),
  );
  await new Promise(done => child.on('close', done));
  expect(child.signalCode).toBe('SIGKILL');
  return Number(output.slice(0, output.lastIndexOf('\n')).split('\n').at(-1));
}

async function testKills(data: string, kills: number) {
  const end = performance.now() + MAX_DURATION_MS;
  for (let kill = 0; kill < kills && performance.now() < end; kill++) {
    const confirmed = await saveAndKill(data);
    const { persistor, getNumbers, isDiaryIntact } = openCounter(data);
    await persistor.restore();
    expect(persistor.status.get()).toBe('saved');

    const restored = getNumbers().sort((a, b) => a - b);
    const last = restored.at(-1) ?? 0;
    expect(last).toBeGreaterThanOrEqual(confirmed);
    // The last numbers are restored without gaps.
    expect(restored).toEqual(restored.map((_, index) => last - restored.length + 1 + index));
    expect(restored.length).toBe(Math.min(last, RECORD_COUNT));
    expect(isDiaryIntact()).toBe(true);
  }
}

it(
  'restores each confirmed save and the diary after the process was killed',
  async () => {
    const runs = Array.from({ length: PARALLEL_PROCESSES }, (_, index) =>
      testKills(join(folder, `data${index}`), KILLS / PARALLEL_PROCESSES),
    );
    await Promise.all(runs);
  },
  KILLS * 1000,
);
