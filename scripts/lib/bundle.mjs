import { run } from './run.mjs';

/** Bundles the app for one platform into `dist/`; the outside services stay off without their keys. */
export const bundle = (platform, { env = {}, show = false } = {}) =>
  run('expo', ['export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    env: { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...env },
    show,
  });
