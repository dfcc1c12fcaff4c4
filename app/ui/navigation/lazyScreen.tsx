import { type ComponentType, lazy, Suspense, useState } from 'react';

type Load<Props> = () => Promise<ComponentType<Props>>;

/** Loads the code of a screen when it first opens, or earlier with `preload`. */
export function lazyScreen<Props extends object>(load: Load<Props>) {
  let loadedScreen: ComponentType<Props> | undefined;
  const preload = async () => ({ default: (loadedScreen ??= await load()) });

  function LazyScreen(props: Props) {
    // A new `lazy` component on each mount retries a failed import.
    const [Screen] = useState(() => loadedScreen ?? lazy(preload));
    return (
      <Suspense>
        <Screen {...props} />
      </Suspense>
    );
  }
  return Object.assign(LazyScreen, { preload });
}
