import { createContext, Fragment, type ReactNode, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { createObservable } from '@/platform/observable';
import { useIsModalOpen } from './modalStack';
import { OverlayWindow } from './OverlayWindow';

interface Layer {
  id: string;
  content: ReactNode;
}

function createLayers() {
  const { get, set, subscribe } = createObservable<readonly Layer[]>([]);
  return {
    get,
    subscribe,
    /** Adds a layer on top, or updates it in place. */
    render(layer: Layer) {
      const exists = get().some(({ id }) => id === layer.id);
      set(
        exists
          ? get().map(existing => (existing.id === layer.id ? layer : existing))
          : [...get(), layer],
      );
    },
    remove: (id: string) => set(get().filter(layer => layer.id !== id)),
  };
}

type Layers = ReturnType<typeof createLayers>;

export const OverlayContext = createContext<Layers | null>(null);

function OverlayLayers({ layers }: { layers: Layers }) {
  const visibleLayers = useSyncExternalStore(layers.subscribe, layers.get);
  if (visibleLayers.length === 0) return null;

  return (
    <OverlayWindow>
      {visibleLayers.map(({ id, content }) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </OverlayWindow>
  );
}

/** Hides the screens from TalkBack while a modal is open. On iOS, `OverlayWindow` does this. */
const Screens = ({ children }: { children: ReactNode }) => (
  <View
    // View flattening would add this view only while a modal is open, and remount all screens.
    collapsable={false}
    importantForAccessibility={useIsModalOpen() ? 'no-hide-descendants' : 'auto'}
    style={styles.fill}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Provides the layer above all screens where `Overlay` renders. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [layers] = useState(createLayers);

  return (
    <OverlayContext value={layers}>
      <View style={styles.fill}>
        <Screens>{children}</Screens>
        <OverlayLayers layers={layers} />
      </View>
    </OverlayContext>
  );
}
