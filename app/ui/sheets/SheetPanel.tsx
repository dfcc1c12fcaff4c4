/*
 * Draws an open sheet: a backdrop, and a panel with an optional drag handle and scrollable
 * content. Back, backdrop presses and swipes merely request closing through `onClose`. The parent
 * answers by setting `isClosing`, which starts the closing animation, and `onClosed` follows at
 * its end. Measured heights decide whether the content scrolls or a drag on it moves the sheet.
 */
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
  /**
   * Has to stay true until `onClosed`; going back to false earlier opens the sheet again.
   */
  isClosing: boolean;
  /**
   * Opacity when the sheet is fully open. It fades as the sheet moves down.
   */
  backdropOpacity?: number;
  /**
   * Doesn't affect swipes or the back action, which request closing either way.
   */
  closeOnBackdropPress?: boolean;
  /**
   * Without the handle, content that is too tall leaves nothing to swipe the sheet down by.
   */
  hasDragHandle?: boolean;
  onClose: () => void;
  /**
   * Tells the parent that the panel is out of view and can be unmounted.
   */
  onClosed: () => void;
  children: ReactNode;
}

export function SheetPanel({
  accessibilityLabel,
  isClosing,
  backdropOpacity = 0.4,
  closeOnBackdropPress = true,
  hasDragHandle = true,
  onClose,
  onClosed,
  children,
  ...styleOptions
}: SheetPanelProps) {
  const styles = useSheetPanelStyles(styleOptions);
  const keyboardStyle = useKeyboardAvoidingStyle();
  // Height of the scroll view, which can shrink when the keyboard takes space from the container.
  const [availableHeight, setAvailableHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  // Rounding the content down and the space up keeps fractions of a pixel from making a fitting
  // sheet scrollable: 500.6 in 499.7 compares as 500 > 500, which is false.
  const isTooTall = contentHeight > Math.ceil(availableHeight);
  const animation = useSheetAnimation({
    isClosing,
    isScrollable: isTooTall,
    backdropOpacity,
    onSwipeDown: onClose,
    onClosed,
  });

  /** Ignores presses during the opening animation, such as the second one of a double press. */
  function handleBackdropPress() {
    // Also false during a drag and the closing animation, so these presses are ignored as well.
    if (animation.isFullyOpen()) onClose();
  }

  // The keyboard padding belongs to the container, so it both lifts the panel and reduces its
  // maximum height. `box-none` lets presses beside the panel reach the backdrop underneath.
  return (
    <Overlay>
      <ModalLayer accessibilityLabel={accessibilityLabel} isClosing={isClosing} onBack={onClose}>
        <Animated.View
          style={[StyleSheet.absoluteFill, styles.backdrop, animation.backdropStyle]}
        />
        <Backdrop disabled={!closeOnBackdropPress} onPress={handleBackdropPress} />
        <Animated.View pointerEvents="box-none" style={[styles.container, keyboardStyle]}>
          <GestureDetector gesture={animation.panelGesture}>
            <Animated.View
              onLayout={animation.handleLayout}
              style={[styles.panel, animation.panelStyle]}
            >
              {hasDragHandle && (
                <GestureDetector gesture={animation.dragHandleGesture}>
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
                onLayout={({ nativeEvent }) => setAvailableHeight(nativeEvent.layout.height)}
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
