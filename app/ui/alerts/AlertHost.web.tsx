import { useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import { alertQueue } from '@/platform/alerts/alertQueue';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { ModalLayer, Overlay } from '@/app/ui/overlay';
import { Typography, useTheme } from '@/app/ui/theme';

const VARIANTS = {
  default: ActionButtonVariant.dark,
  destructive: ActionButtonVariant.grayRed,
  cancel: ActionButtonVariant.gray,
};

function useAlertStyles() {
  const { C2, C3, C5, C27 } = useTheme();

  return StyleSheet.create({
    backdrop: { backgroundColor: C27 },
    place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
    card: {
      width: '100%',
      maxWidth: 340,
      maxHeight: '100%',
      padding: 16,
      borderRadius: 28,
      backgroundColor: C2,
    },
    texts: { flexGrow: 0, flexShrink: 1 },
    textsInside: { gap: 8, paddingTop: 8, paddingHorizontal: 8 },
    title: { ...Typography.Headline17Semibold, color: C3, textAlign: 'center' },
    message: { ...Typography.Subheadline15Regular, color: C5, textAlign: 'center' },
    buttons: { gap: 8, marginTop: 20 },
    button: { height: 52 },
  });
}

/** Draws the alerts that a browser lacks, one after the other. */
export function AlertHost() {
  const styles = useAlertStyles();
  const [alert] = useSyncExternalStore(alertQueue.subscribe, alertQueue.getAll);
  if (!alert) return null;

  const { id, title, message, buttons } = alert;
  const dismiss = () => alertQueue.dismiss(alert);

  return (
    <Overlay key={id}>
      <ModalLayer accessibilityLabel={title} onBack={dismiss}>
        <Animated.View
          entering={FadeIn.duration(150)}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={dismiss}
          style={StyleSheet.absoluteFill}
        />
        <View pointerEvents="box-none" style={styles.place}>
          <Animated.View entering={ZoomIn.duration(150)} style={styles.card}>
            <ScrollView style={styles.texts} contentContainerStyle={styles.textsInside}>
              <Text accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
              {!!message && <Text style={styles.message}>{message}</Text>}
            </ScrollView>
            <View style={styles.buttons}>
              {buttons.map(button => (
                <ActionButton
                  key={button.text}
                  title={button.text}
                  variant={VARIANTS[button.style ?? 'default']}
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
