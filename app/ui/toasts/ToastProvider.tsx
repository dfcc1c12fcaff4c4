import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '@/platform/alerts/announce';
import { Icons } from '@/app/ui/icons';
import { Overlay } from '@/app/ui/overlay';
import { Toast } from './Toast';
import { globalToast, ToastContext, ToastMode, type ToastPayload } from './ToastContext';
import { TOAST_LIFETIME_DURATION } from './useToastAnimation';

interface ToastProviderProps {
  children: ReactNode;
  /** Set it inside modal screens, which start below the status bar. */
  isModal?: boolean;
}

interface ShownToast {
  id: number;
  payload: ToastPayload;
}

/** Shows the toasts of its children, one at a time. */
export function ToastProvider({ children, isModal = false }: ToastProviderProps) {
  const [shown, setShown] = useState<ShownToast | null>(null);

  function toast(payload: ToastPayload) {
    setShown(previous => ({ id: (previous?.id ?? 0) + 1, payload }));
    announce(payload.message);
  }

  const showError = useEffectEvent((message: string) =>
    toast({ message, Icon: Icons.px24.ExclamationMarkCircle, mode: ToastMode.error }),
  );
  useEffect(() => {
    if (!isModal) globalToast.showError = message => showError(message);
  }, [isModal]);

  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(null), TOAST_LIFETIME_DURATION);
    return () => clearTimeout(timer);
  }, [shown]);

  return (
    <ToastContext value={{ toast }}>
      {children}
      {shown && (
        <Overlay>
          <View pointerEvents="none" style={styles.layer}>
            <Toast key={shown.id} {...shown.payload} isModal={isModal} />
          </View>
        </Overlay>
      )}
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 16, right: 16, alignItems: 'center' },
});
