// Everything that a change must pass. Steps that don't need each other run side by side.
import { bundleForPhone, bundleForTests } from './lib/bundle.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { installPackages } from './lib/install.mjs';
import { run } from './lib/run.mjs';

installPackages();
const CHROMIUM_PATH = ensureChromium();

const results = [];

async function step(name, work) {
  const start = Date.now();
  const { code, output } = await work();
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  results.push(code === 0);
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  // What passed only when it was tried again is worth a look.
  const [flaky] = /^ *\d+ flaky[^]*/m.exec(output) ?? [];
  if (code !== 0 || flaky) console.log(code === 0 ? flaky : output);
  return code === 0;
}

const journeys = () =>
  run('playwright', ['test', '--config', 'tests/e2e/playwright.config.ts'], {
    env: { CHROMIUM_PATH },
  });

async function app() {
  await step('Unit tests', () => run('vitest', ['run']));
  await step('Bundle for Android', () => bundleForPhone('android'));
  await step('Bundle for iOS', () => bundleForPhone('ios'));
  await step('On phones', () =>
    run('vitest', ['run', '--config', 'tests/phone/vitest.config.mts']),
  );
  return step('Bundle for the browser', () => bundleForTests());
}

const [isBuilt] = await Promise.all([
  app(),
  step('Types', () => run('tsc', ['--noEmit'])),
  step('Lint', () => run('npm', ['run', 'lint', '--silent'])),
]);
// These take every processor, and without a new build they would test the former one.
if (isBuilt) await step('Journeys', journeys);

const passed = results.filter(Boolean).length;
console.log(`\n${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);
