import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { ModalLayer, Overlay } from '@/app/ui/overlay';
import { type SheetLook, useSheetPanelStyles } from './SheetPanel.styles';
import { useKeyboardLift } from './useKeyboardLift';
import { useSheetMotion } from './useSheetMotion';

interface SheetPanelProps extends SheetLook {
  accessibilityLabel: string;
  isClosing: boolean;
  backdropOpacity: number;
  closeOnBackdropPress: boolean;
  hasHandle: boolean;
  hasOwnScroll: boolean;
  onClose: () => void;
  onGone: () => void;
  children: ReactNode;
}

export function SheetPanel({
  accessibilityLabel,
  isClosing,
  backdropOpacity,
  closeOnBackdropPress,
  hasHandle,
  hasOwnScroll,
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
  const { panelPan, handlePan, handleLayout, panelStyle, backdropStyle } = useSheetMotion({
    isClosing,
    isScrollable: isTooTall || hasOwnScroll,
    backdropOpacity,
    onSwipeDown: onClose,
    onGone,
  });

  return (
    <Overlay>
      <ModalLayer accessibilityLabel={accessibilityLabel} onBack={onClose}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]} />
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={!closeOnBackdropPress}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View pointerEvents="box-none" style={[styles.place, liftStyle]}>
          <GestureDetector gesture={panelPan}>
            <Animated.View onLayout={handleLayout} style={[styles.panel, panelStyle]}>
              {hasHandle && (
                <GestureDetector gesture={handlePan}>
                  <View style={styles.handle}>
                    <View style={styles.indicator} />
                  </View>
                </GestureDetector>
              )}
              {hasOwnScroll ? (
                children
              ) : (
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
              )}
            </Animated.View>
          </GestureDetector>
        </Animated.View>
      </ModalLayer>
    </Overlay>
  );
}
