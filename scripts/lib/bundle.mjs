import { readdir, rename, rm } from 'node:fs/promises';
import { ROOT } from './install.mjs';
import { run } from './run.mjs';

/**
 * Bundles the app for one platform into a folder of `dist/`, which keeps its previous content until the
 * new bundle is complete. Remote services without an API key stay disabled.
 */
export async function bundle(
  platform,
  { folder = platform, env = {}, inheritOutput, extraArgs = [] } = {},
) {
  const output = `dist/${folder}-${process.pid}`;
  const args = ['export', '--platform', platform, '--output-dir', output, ...extraArgs];
  const result = await run('expo', args, {
    env: { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...env },
    inheritOutput,
  });
  if (result.code === 0) {
    await rm(`${ROOT}dist/${folder}`, { recursive: true, force: true });
    await rename(ROOT + output, `${ROOT}dist/${folder}`);
  }
  await rm(ROOT + output, { recursive: true, force: true });
  return result;
}

/** `bundle.spec.ts` checks that no bundle contains this. */
const SECRETS = { MODEL_KEY: 'secret-of-the-local-back-end' };

/** Bundles the browser app with test hooks. */
export const bundleForTests = ({ inheritOutput } = {}) =>
  bundle('web', {
    env: { ...SECRETS, EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION: 'true' },
    inheritOutput,
  });

const COMPILERS = { darwin: 'osx', linux: 'linux64', win32: 'win64' };

/** Bundles the app for phones as readable JavaScript, and verifies that Hermes can compile it. */
export async function bundleForPhone(platform) {
  const bundled = await bundle(platform, { env: SECRETS, extraArgs: ['--no-bytecode'] });
  if (bundled.code !== 0) return bundled;

  const folder = `dist/${platform}/_expo/static/js/${platform}`;
  const [file] = await readdir(ROOT + folder);
  const compiler = `node_modules/hermes-compiler/hermesc/${COMPILERS[process.platform]}-bin/hermesc`;
  return run(compiler, ['-w', '-emit-binary', '-out', `dist/${platform}.hbc`, `${folder}/${file}`]);
}
