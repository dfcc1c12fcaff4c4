import { type ComponentType, lazy, Suspense } from 'react';

/** A screen whose code is read when it is first opened, for those that hardly anybody opens. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Screen = lazy(async () => ({ default: await load() }));

  return function LazyScreen(props: Props) {
    return (
      <Suspense>
        <Screen {...props} />
      </Suspense>
    );
  };
}
