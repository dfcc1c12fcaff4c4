import { readdir } from 'node:fs/promises';
import { ROOT } from './install.mjs';
import { run } from './run.mjs';

/** Bundles the app for one platform into `dist/`. Remote services without an API key stay disabled. */
export const bundle = (platform, { env = {}, inheritOutput = false, extraArgs = [] } = {}) =>
  run(
    'expo',
    ['export', '--platform', platform, '--output-dir', `dist/${platform}`, ...extraArgs],
    {
      env: { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...env },
      inheritOutput,
    },
  );

/** Bundles the browser app with test hooks. */
export const bundleForTests = ({ inheritOutput } = {}) =>
  bundle('web', { env: { EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION: 'true' }, inheritOutput });

const COMPILERS = { darwin: 'osx', linux: 'linux64', win32: 'win64' };

/** Bundles the app for phones as readable JavaScript, and verifies that Hermes can compile it. */
export async function bundleForPhone(platform) {
  const bundled = await bundle(platform, { extraArgs: ['--no-bytecode'] });
  if (bundled.code !== 0) return bundled;

  const folder = `dist/${platform}/_expo/static/js/${platform}`;
  const [file] = await readdir(ROOT + folder);
  const compiler = `node_modules/hermes-compiler/hermesc/${COMPILERS[process.platform]}-bin/hermesc`;
  return run(compiler, ['-w', '-emit-binary', '-out', `dist/${platform}.hbc`, `${folder}/${file}`]);
}
