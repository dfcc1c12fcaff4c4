import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Beside, ModalLayer, Overlay } from '@/app/ui/overlay';
import { type SheetLook, useSheetPanelStyles } from './SheetPanel.styles';
import { useKeyboardLift } from './useKeyboardLift';
import { useSheetMotion } from './useSheetMotion';

export interface SheetPanelProps extends SheetLook {
  /** Names the sheet to a screen reader: its title, as a rule. */
  accessibilityLabel: string;
  isClosing: boolean;
  backdropOpacity?: number;
  closeOnBackdropPress?: boolean;
  hasHandle?: boolean;
  onClose: () => void;
  onGone: () => void;
  children: ReactNode;
}

export function SheetPanel({
  accessibilityLabel,
  isClosing,
  backdropOpacity = 0.4,
  closeOnBackdropPress = true,
  hasHandle = true,
  onClose,
  onGone,
  children,
  ...look
}: SheetPanelProps) {
  const styles = useSheetPanelStyles(look);
  const liftStyle = useKeyboardLift();
  const [roomHeight, setRoomHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const isTooTall = contentHeight > Math.ceil(roomHeight);
  const motion = useSheetMotion({
    isClosing,
    isScrollable: isTooTall,
    backdropOpacity,
    onSwipeDown: onClose,
    onGone,
  });

  /** The second tap of a double tap would close what the first has opened. */
  function handleBackdropPress() {
    if (motion.hasRisen()) onClose();
  }

  return (
    <Overlay>
      <ModalLayer accessibilityLabel={accessibilityLabel} isLeaving={isClosing} onBack={onClose}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, motion.backdropStyle]} />
        <Beside disabled={!closeOnBackdropPress} onPress={handleBackdropPress} />
        <Animated.View pointerEvents="box-none" style={[styles.place, liftStyle]}>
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
