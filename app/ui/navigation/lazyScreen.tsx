import { type ComponentType, lazy, Suspense, useState } from 'react';

type Load<Props> = () => Promise<ComponentType<Props>>;

/** A screen whose code is read when it is first opened, unless `read` was called before. */
export function lazyScreen<Props extends object>(load: Load<Props>) {
  let known: ComponentType<Props> | undefined;
  const preload = async () => ({ default: (known ??= await load()) });

  function LazyScreen(props: Props) {
    // Opened anew after a failure, it tries again.
    const [Screen] = useState(() => known ?? lazy(preload));
    return (
      <Suspense>
        <Screen {...props} />
      </Suspense>
    );
  }
  return Object.assign(LazyScreen, { preload });
}
