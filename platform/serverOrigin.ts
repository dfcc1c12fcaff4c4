import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string };
}

const { scriptURL = '' } = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants() ?? {};

/** Origin of the bundler and the local back end. Empty in released apps. */
export const SERVER_ORIGIN = /^https?:\/\/[^/]+/.exec(scriptURL)?.[0] ?? '';
