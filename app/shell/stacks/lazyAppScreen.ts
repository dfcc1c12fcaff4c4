import { type ComponentType } from 'react';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { reportError } from '@/platform/errors/errors';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';

const load = () => import('./lazyScreens');

// Reading the device settings is slow the first time, and formatted times need them.
const preloads: (() => Promise<unknown>)[] = [async () => getDeviceSettings()];

/** A screen whose code is loaded after startup, or when it is first opened. */
export function lazyAppScreen(name: keyof Awaited<ReturnType<typeof load>>) {
  // Each screen accepts the params of its own route.
  const screen = lazyScreen(async () => (await load())[name] as ComponentType<object>);
  preloads.push(screen.preload);
  return screen;
}

export const OnboardingStack = lazyAppScreen('OnboardingStack');

const waitUntilIdle = () =>
  new Promise<void>(resolve => {
    // Some browsers don't support it.
    const requestIdle = globalThis.requestIdleCallback ?? setTimeout;
    requestIdle(() => resolve());
  });

/** Loads the code of all lazy screens while the device is idle. */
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
