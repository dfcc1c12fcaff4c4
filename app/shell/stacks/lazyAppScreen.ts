import { type ComponentType } from 'react';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { reportError } from '@/platform/errors/errors';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';

const load = () => import('./lazyScreens');

// Also reads the device settings, which formatted times need. That is slow the first time.
const preloads: (() => Promise<unknown>)[] = [async () => getDeviceSettings()];

/** A screen whose code is loaded after startup, or when it is first opened. */
export function lazyAppScreen(name: keyof Awaited<ReturnType<typeof load>>) {
  const screen = lazyScreen(async () => (await load())[name] as ComponentType<object>);
  preloads.push(screen.preload);
  return screen;
}

export const OnboardingStack = lazyAppScreen('OnboardingStack');

const waitUntilIdle = () =>
  new Promise<void>(resolve => {
    // Some browsers don't support `requestIdleCallback`.
    const requestIdle = globalThis.requestIdleCallback ?? setTimeout;
    requestIdle(() => resolve());
  });

export async function preloadScreens() {
  try {
    for (const preload of preloads.splice(0)) {
      await waitUntilIdle();
      await preload();
    }
  } catch (error) {
    // Without a connection, each screen is loaded when it is opened.
    reportError(error, 'warning');
  }
}
