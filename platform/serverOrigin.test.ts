import { expect, test, vi } from 'vitest';

const sourceCode = vi.hoisted(() => ({ scriptURL: undefined as string | undefined }));
vi.mock('react-native', () => ({
  TurboModuleRegistry: { get: () => ({ getConstants: () => sourceCode }) },
}));

test.each([
  ['http://10.0.2.2:8081/index.bundle?platform=android&dev=true', 'http://10.0.2.2:8081'],
  ['file:///var/containers/Bundle/Application/Dovu.app/main.jsbundle', ''],
  ['assets://index.android.bundle', ''],
  [undefined, ''],
])('an app that was loaded from %s uses the server "%s"', async (scriptURL, origin) => {
  sourceCode.scriptURL = scriptURL;
  vi.resetModules();
  // Without the extension, Vitest resolves the `.web` variant.
  const nativeModule = await vi.importActual<{ SERVER_ORIGIN: string }>('./serverOrigin.ts');
  expect(nativeModule.SERVER_ORIGIN).toBe(origin);
});
