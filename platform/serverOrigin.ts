import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string };
}

const { scriptURL = '' } = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants() ?? {};

/**
 * Origin of the local back end, which runs on the bundler's server during development. Empty in
 * released apps.
 */
export const SERVER_ORIGIN = /^https?:\/\/[^/]+/.exec(scriptURL)?.[0] ?? '';
