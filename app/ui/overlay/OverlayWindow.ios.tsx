import { type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsModalOpen } from './modalStack';

/** iOS shows modal screens above the app's own view, so the overlays need a window above those. */
export function OverlayWindow({ children }: { children: ReactNode }) {
  return (
    // A mere toast leaves the screens to a screen reader.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={useIsModalOpen()}>
      <GestureHandlerRootView pointerEvents="box-none" style={{ flex: 1 }}>
        {children}
      </GestureHandlerRootView>
    </FullWindowOverlay>
  );
}
