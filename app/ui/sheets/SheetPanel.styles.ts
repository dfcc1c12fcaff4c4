/*
 * Lays out a bottom sheet that is either docked to the window's edges or floating above them. The
 * container marks the space the sheet may fill, and the panel sits at its lower end and grows
 * upwards with its content.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';

/**
 * Gap at the sides and, in addition to the safe area, at the bottom.
 */
const FLOATING_MARGIN = 16;

export interface SheetStyleOptions {
  /** Radius of the top corners, or of all corners if the sheet is floating. */
  radius?: number;
  backgroundColor?: string;
  /** Adds a margin between the sheet and the window's edges. */
  isFloating?: boolean;
}

export function useSheetPanelStyles({
  radius = 32,
  backgroundColor,
  isFloating,
}: SheetStyleOptions) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const margin = isFloating ? FLOATING_MARGIN : 0;

  // With a bottom inset of 34, a floating container ends 34 + 16 = 50 above the window's edge. A
  // docked one ends at 0, so its content has to keep clear of the inset itself. `flexShrink` on
  // the panel and the scroll view limits tall content to the container's height, where it can
  // scroll.
  return StyleSheet.create({
    backdrop: { backgroundColor: colors.black },
    container: {
      position: 'absolute',
      top: top + 8,
      left: margin,
      right: margin,
      bottom: isFloating ? bottom + margin : 0,
      justifyContent: 'flex-end',
    },
    panel: {
      flexShrink: 1,
      backgroundColor: backgroundColor ?? colors.card,
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      borderBottomLeftRadius: isFloating ? radius : 0,
      borderBottomRightRadius: isFloating ? radius : 0,
      overflow: 'hidden',
    },
    handle: { height: 20, alignItems: 'center', justifyContent: 'center' },
    indicator: { width: 40, height: 4, borderRadius: 2, backgroundColor: colors.fill },
    scroll: { flexGrow: 0, flexShrink: 1 },
  });
}
