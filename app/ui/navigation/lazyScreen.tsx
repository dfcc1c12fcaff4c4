import { type ComponentType, lazy, Suspense, useState } from 'react';
import { reportError } from '@/platform/errors/errors';

type Load<Props> = () => Promise<ComponentType<Props>>;

const waiting: (() => Promise<unknown>)[] = [];

/** A screen whose code is read when it is first opened, or before, when nothing else is to do. */
export function lazyScreen<Props extends object>(load: Load<Props>) {
  let known: ComponentType<Props> | undefined;
  const read = async () => ({ default: (known ??= await load()) });
  waiting.push(read);

  function LazyScreen(props: Props) {
    // Opened anew after a failure, it tries again.
    const [Screen] = useState(() => known ?? lazy(read));
    return (
      <Suspense>
        <Screen {...props} />
      </Suspense>
    );
  }
  return Object.assign(LazyScreen, { read });
}

const whenIdle = () =>
  new Promise<void>(resolve => {
    // Not every browser tells.
    const ask = globalThis.requestIdleCallback ?? setTimeout;
    ask(() => resolve());
  });

/** Reads the code of all screens, each when the device has a moment for it. */
export async function readScreens() {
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
