import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const OverlayContext = createContext<Element | null>(null);

export function OverlayHost({ children }: { children: ReactNode }) {
  const [container, setContainer] = useState<View | null>(null);

  return (
    <OverlayContext value={container as unknown as Element | null}>
      <View style={styles.host}>
        <View role="main" style={styles.screens}>
          {children}
        </View>
        <View ref={setContainer} pointerEvents="box-none" style={StyleSheet.absoluteFill} />
      </View>
    </OverlayContext>
  );
}

const styles = StyleSheet.create({
  // Own stacking context, so that a `zIndex` in the screens can't exceed the overlays.
  host: { flex: 1, zIndex: 0 },
  screens: { flex: 1 },
});
