import { type ComponentType } from 'react';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { reportError } from '@/platform/errors/errors';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';

const load = () => import('./lazyScreens');

// The first time of day that a screen shows needs the settings, which take the device a moment.
const waiting: (() => Promise<unknown>)[] = [async () => getDeviceSettings()];

/** A screen that is read behind the start, or when it is first opened. */
export function lazyAppScreen(name: keyof Awaited<ReturnType<typeof load>>) {
  // Each takes the params of its own route.
  const screen = lazyScreen(async () => (await load())[name] as ComponentType<object>);
  waiting.push(screen.preload);
  return screen;
}

export const OnboardingStack = lazyAppScreen('OnboardingStack');

const whenIdle = () =>
  new Promise<void>(resolve => {
    // Not every browser tells.
    const ask = globalThis.requestIdleCallback ?? setTimeout;
    ask(() => resolve());
  });

/** Reads the code of those screens, each when the device has a moment for it. */
export async function preloadScreens() {
  try {
    for (const read of waiting.splice(0)) {
      await whenIdle();
      await read();
    }
  } catch (error) {
    // Without a connection each is read when somebody opens it.
    reportError(error, 'warning');
  }
}
