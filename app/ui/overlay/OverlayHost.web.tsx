import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const OverlayContext = createContext<Element | null>(null);

export function OverlayHost({ children }: { children: ReactNode }) {
  const [container, setContainer] = useState<View | null>(null);

  return (
    <OverlayContext value={container as unknown as Element | null}>
      <View role="main" style={styles.screens}>
        {children}
      </View>
      <View ref={setContainer} />
    </OverlayContext>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
