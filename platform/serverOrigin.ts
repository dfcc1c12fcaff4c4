import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string };
}

const { scriptURL = '' } = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants() ?? {};

/**
 * Where the local back end answers while the app is developed: beside the bundler that hands the app
 * its code. A released app has its code within, and no such place.
 */
export const SERVER_ORIGIN = /^https?:\/\/[^/]+/.exec(scriptURL)?.[0] ?? '';
