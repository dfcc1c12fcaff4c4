import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import { alertQueue, type QueuedAlert } from '@/platform/alerts/alertQueue';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Backdrop, ModalLayer, Overlay } from '@/app/ui/overlay';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

const BUTTON_VARIANTS = {
  default: ActionButtonVariant.dark,
  destructive: ActionButtonVariant.grayRed,
  cancel: ActionButtonVariant.gray,
};

function useAlertStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    backdrop: { backgroundColor: colors.backdrop },
    container: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
    card: {
      width: '100%',
      maxWidth: 340,
      maxHeight: '100%',
      padding: 16,
      borderRadius: 28,
      backgroundColor: colors.card,
    },
    texts: { flexGrow: 0, flexShrink: 1 },
    textsContent: { gap: 8, paddingTop: 8, paddingHorizontal: 8 },
    title: { ...Typography.Headline17Semibold, color: colors.text, textAlign: 'center' },
    message: {
      ...Typography.Subheadline15Regular,
      color: colors.textSecondary,
      textAlign: 'center',
    },
    buttons: { gap: 8, marginTop: 20 },
    button: { height: 'auto', minHeight: 52 },
  });
}

const DOUBLE_PRESS_MS = 300;

/** True for a moment after an alert closes, so that a double press can't reach the screen. */
function useDoublePressGuard(alert: QueuedAlert | undefined) {
  const [previousAlert, setPreviousAlert] = useState(alert);
  const [closedAlert, setClosedAlert] = useState<QueuedAlert>();
  if (previousAlert !== alert) {
    setPreviousAlert(alert);
    setClosedAlert(previousAlert);
  }

  useEffect(() => {
    const timer = setTimeout(() => setClosedAlert(undefined), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [closedAlert]);

  return !!closedAlert;
}

const LISTENER_DELAY_MS = 300;

/** Cancels the alert when the user leaves its screen with the browser's back button. */
function useBrowserBack(onBack: () => void) {
  const handleBack = useEffectEvent(onBack);

  useEffect(() => {
    const listener = () => handleBack();
    // A screen that closed right before the alert opened may still fire its own `popstate`.
    const timer = setTimeout(
      () => window.addEventListener('popstate', listener),
      LISTENER_DELAY_MS,
    );
    return () => {
      clearTimeout(timer);
      window.removeEventListener('popstate', listener);
    };
  }, []);
}

/** Renders queued alerts one at a time, since browsers have no native ones that match the app. */
export function AlertHost() {
  const [alert] = useSyncExternalStore(alertQueue.subscribe, alertQueue.getAll);
  const isBlocked = useDoublePressGuard(alert);

  return (
    <>
      {alert && <AlertBox key={alert.id} alert={alert} />}
      {isBlocked && (
        <Overlay>
          <View aria-hidden pointerEvents="auto" style={StyleSheet.absoluteFill} />
        </Overlay>
      )}
    </>
  );
}

/** Text sizing inside the alert box, which has 96 points of margins and padding. */
const TEXT_SIZING = { reservedWidth: 96, charWidth: 0.62 };

function AlertBox({ alert }: { alert: QueuedAlert }) {
  const styles = useAlertStyles();
  const joinLabel = useJoinLabel();
  const { title, message, buttons } = alert;
  const dismiss = () => alertQueue.dismiss(alert);
  const cancelButton = buttons.find(({ style }) => style === 'cancel');
  const cancel = () => (cancelButton ? alertQueue.press(alert, cancelButton) : dismiss());
  useBrowserBack(cancel);
  const onlyButton = buttons.length === 1 ? buttons[0] : undefined;

  return (
    <Overlay>
      <ModalLayer
        accessibilityLabel={joinLabel(title, message)}
        // Escape closes an alert with a single button, like the browser's own alerts.
        onBack={() => (onlyButton ? alertQueue.press(alert, onlyButton) : cancel())}
      >
        <Animated.View
          entering={FadeIn.duration(150)}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <Backdrop onPress={dismiss} />
        <View pointerEvents="box-none" style={styles.container}>
          <Animated.View entering={ZoomIn.duration(150)} style={styles.card}>
            <ScrollView style={styles.texts} contentContainerStyle={styles.textsContent}>
              <AutoSizeText accessibilityRole="header" {...TEXT_SIZING} style={styles.title}>
                {title}
              </AutoSizeText>
              {!!message && (
                <AutoSizeText {...TEXT_SIZING} style={styles.message}>
                  {message}
                </AutoSizeText>
              )}
            </ScrollView>
            <View style={styles.buttons}>
              {buttons.map(button => (
                <ActionButton
                  key={button.text}
                  title={button.text}
                  variant={BUTTON_VARIANTS[button.style ?? 'default']}
                  numberOfLines={2}
                  onPress={() => alertQueue.press(alert, button)}
                  style={styles.button}
                />
              ))}
            </View>
          </Animated.View>
        </View>
      </ModalLayer>
    </Overlay>
  );
}
