import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const OverlayContext = createContext<Element | null>(null);

/** The place above all screens where sheets, menus, alerts and toasts are drawn. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [container, setPlace] = useState<View | null>(null);

  return (
    <OverlayContext value={container as unknown as Element | null}>
      <View style={styles.host}>
        <View role="main" style={styles.screens}>
          {children}
        </View>
        <View ref={setPlace} pointerEvents="box-none" style={StyleSheet.absoluteFill} />
      </View>
    </OverlayContext>
  );
}

const styles = StyleSheet.create({
  // Its own stacking context: what screens raise with `zIndex` stays below the overlays.
  host: { flex: 1, zIndex: 0 },
  screens: { flex: 1 },
});
