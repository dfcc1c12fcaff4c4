import { type ComponentType } from 'react';
import { lazyScreen } from '@/app/ui/navigation/lazyScreen';

const load = () => import('./laterScreens');

/** A screen that is read behind the start, or when it is first opened. */
export const later = (name: keyof Awaited<ReturnType<typeof load>>) =>
  // Each takes the params of its own route.
  lazyScreen(async () => (await load())[name] as ComponentType<object>);

export const OnboardingStack = later('OnboardingStack');
