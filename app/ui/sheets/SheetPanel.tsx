import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Backdrop, ModalLayer, Overlay } from '@/app/ui/overlay';
import { type SheetStyleOptions, useSheetPanelStyles } from './SheetPanel.styles';
import { useKeyboardAvoidingStyle } from './useKeyboardAvoidingStyle';
import { useSheetAnimation } from './useSheetAnimation';

export interface SheetPanelProps extends SheetStyleOptions {
  /** Usually the sheet's title. */
  accessibilityLabel: string;
  isClosing: boolean;
  backdropOpacity?: number;
  closeOnBackdropPress?: boolean;
  hasHandle?: boolean;
  onClose: () => void;
  onClosed: () => void;
  children: ReactNode;
}

export function SheetPanel({
  accessibilityLabel,
  isClosing,
  backdropOpacity = 0.4,
  closeOnBackdropPress = true,
  hasHandle = true,
  onClose,
  onClosed,
  children,
  ...look
}: SheetPanelProps) {
  const styles = useSheetPanelStyles(look);
  const liftStyle = useKeyboardAvoidingStyle();
  const [roomHeight, setRoomHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const isTooTall = contentHeight > Math.ceil(roomHeight);
  const motion = useSheetAnimation({
    isClosing,
    isScrollable: isTooTall,
    backdropOpacity,
    onSwipeDown: onClose,
    onClosed,
  });

  /** Ignores presses during the opening animation, such as the second one of a double press. */
  function handleBackdropPress() {
    if (motion.isFullyOpen()) onClose();
  }

  return (
    <Overlay>
      <ModalLayer accessibilityLabel={accessibilityLabel} isClosing={isClosing} onBack={onClose}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, motion.backdropStyle]} />
        <Backdrop disabled={!closeOnBackdropPress} onPress={handleBackdropPress} />
        <Animated.View pointerEvents="box-none" style={[styles.container, liftStyle]}>
          <GestureDetector gesture={motion.panelPan}>
            <Animated.View onLayout={motion.handleLayout} style={[styles.panel, motion.panelStyle]}>
              {hasHandle && (
                <GestureDetector gesture={motion.handlePan}>
                  <View style={styles.handle}>
                    <View style={styles.indicator} />
                  </View>
                </GestureDetector>
              )}
              <ScrollView
                style={styles.scroll}
                scrollEnabled={isTooTall}
                keyboardShouldPersistTaps="handled"
                showsVerticalScrollIndicator={false}
                onLayout={({ nativeEvent }) => setRoomHeight(nativeEvent.layout.height)}
                onContentSizeChange={(_, height) => setContentHeight(Math.floor(height))}
              >
                {children}
              </ScrollView>
            </Animated.View>
          </GestureDetector>
        </Animated.View>
      </ModalLayer>
    </Overlay>
  );
}
