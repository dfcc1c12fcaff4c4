import { type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsModalOpen } from './modalStack';

/** iOS presents modal screens above the app's root view, so overlays need their own window. */
export function OverlayWindow({ children }: { children: ReactNode }) {
  return (
    // Toasts alone don't hide the screens from VoiceOver.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={useIsModalOpen()}>
      <GestureHandlerRootView pointerEvents="box-none" style={{ flex: 1 }}>
        {children}
      </GestureHandlerRootView>
    </FullWindowOverlay>
  );
}
