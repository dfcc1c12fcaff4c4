import { type ReactNode, useId } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { type RowSwipeState } from './rowSwipeState';
import { type RowLayout, useRowAnimation } from './useRowAnimation';
import { useSwipeGesture } from './useSwipeGesture';

interface SwipeableRowProps {
  swipeState: RowSwipeState;
  layout: RowLayout;
  onDeletePress: () => void;
  /** Called when a swipe passes the delete threshold. */
  onFullSwipe: () => void;
  /** For the view around the delete button, which then can be focused before the row is swiped. */
  deleteAreaProps?: ViewProps;
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Row that reveals a delete button when swiped, or is deleted by a longer swipe. */
export function SwipeableRow({
  swipeState,
  layout,
  onDeletePress,
  onFullSwipe,
  deleteAreaProps,
  children,
  contentStyle,
}: SwipeableRowProps) {
  const { t } = useTranslation();
  const id = useId();
  const colors = useTheme();
  const { isSwiped, handleLayout, rowStyle, translateStyle, deleteAreaStyle } = useRowAnimation(
    swipeState,
    layout,
  );
  const gesture = useSwipeGesture(swipeState, onFullSwipe);
  const size = layout.deleteButtonSize;

  return (
    <Animated.View style={[styles.row, rowStyle]}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <Animated.View
          id={id}
          onLayout={handleLayout}
          style={[{ height: layout.height }, contentStyle, translateStyle]}
        >
          {children}
        </Animated.View>
      </GestureDetector>
      {(isSwiped || deleteAreaProps) && (
        <Animated.View
          // Labels the delete button with the row's content.
          role="group"
          aria-labelledby={id}
          {...deleteAreaProps}
          style={[styles.deleteArea, { end: layout.deleteAreaEnd }, deleteAreaStyle]}
        >
          <IconButton
            Icon={Icons.px24.Basket}
            accessibilityLabel={t('accessibility.deleteLabel')}
            fillColor={colors.danger}
            hitSlop={0}
            onPress={onDeletePress}
            style={[
              styles.deleteButton,
              { width: size, height: size, backgroundColor: colors.background },
            ]}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  deleteArea: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    // Keeps the button after the row in the focus order, but visually behind it.
    zIndex: -1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  deleteButton: { borderRadius: 999 },
});
