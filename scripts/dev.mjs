// Runs the app as it is written: each saved change is seen at once, in the browser and in the app that
// `npx expo run:android` or `run:ios` has put on a phone.
import { spawnSync } from 'node:child_process';
import { SAMPLES } from '../devserver/accounts.mjs';
import { installPackages, ROOT } from './lib/install.mjs';
import { readModelSettings } from './lib/model.mjs';

const model = readModelSettings();
installPackages();
console.log(`\n${SAMPLES}\n`);
const { status } = spawnSync('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], {
  cwd: ROOT,
  env: {
    ...process.env,
    // The bundler's process answers beside it, and reads this in metro.config.js.
    LOCAL_MODEL: JSON.stringify(model ?? null),
    // The versions are pinned: nobody should follow its advice to change them.
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
  },
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
process.exit(status ?? 1);
