// Runs all checks that a change must pass, in parallel where possible.
import { bundleForPhone, bundleForTests } from './lib/bundle.mjs';
import { ensureTestBrowsers } from './lib/chromium.mjs';
import { installPackages } from './lib/install.mjs';
import { run } from './lib/run.mjs';

installPackages();
const browsers = ensureTestBrowsers();

const results = [];

async function runStep(name, callback) {
  const start = Date.now();
  const { code, output } = await callback();
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  results.push(code === 0);
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  // Print tests that only passed when they were retried.
  const [flaky] = /^ *\d+ flaky[^]*/m.exec(output) ?? [];
  if (code !== 0 || flaky) console.log(code === 0 ? flaky : output);
  return code === 0;
}

const e2eTests = () =>
  run('playwright', ['test', '--config', 'tests/e2e/playwright.config.ts'], { env: browsers });

async function bundleAndTest() {
  await runStep('Unit tests', () => run('vitest', ['run']));
  await runStep('Bundle for Android', () => bundleForPhone('android'));
  await runStep('Bundle for iOS', () => bundleForPhone('ios'));
  await runStep('On phones', () =>
    run('vitest', ['run', '--config', 'tests/phone/vitest.config.mts']),
  );
  return runStep('Bundle for the browser', () => bundleForTests());
}

const [isBuilt] = await Promise.all([
  bundleAndTest(),
  runStep('Types', () => run('tsc', ['--noEmit'])),
  runStep('Lint', () => run('npm', ['run', 'lint', '--silent'])),
]);
// The e2e tests use all processors, and need a new bundle.
if (isBuilt) await runStep('End-to-end tests', e2eTests);

const passed = results.filter(Boolean).length;
console.log(`\n${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);
