import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';

/** Where the content may scroll to, under the top buttons. */
const TOP_BAR_HEIGHT = 56;

const SHEET = { headerHeight: 396, contentTop: 285, radius: 32, padding: 16 };
const CARDS = { headerHeight: 346, contentTop: 235, radius: 32, padding: 12 };
const PLAIN = { ...CARDS, contentTop: 28, radius: 0 };

/** What a failed scan has to say and to offer. */
const FAILED_HEIGHT = 520;
const LOWEST_WINDOW = 28;

interface MealLayout {
  isCardLayout: boolean;
  /** Whether the content draws the top of the screen itself. */
  isOnGrayBackground: boolean;
  /** Whether the content ends in buttons that must be in sight. */
  isFailed: boolean;
}

export function useMealStyles({ isCardLayout, isOnGrayBackground, isFailed }: MealLayout) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const layout = isOnGrayBackground ? PLAIN : isCardLayout ? CARDS : SHEET;
  const backgroundColor = isOnGrayBackground ? colors.background : colors.card;
  const spare = Math.max(height - top - TOP_BAR_HEIGHT - FAILED_HEIGHT, LOWEST_WINDOW);
  const contentTop = isFailed ? Math.min(layout.contentTop, spare) : layout.contentTop;
  const headerHeight = layout.headerHeight - layout.contentTop + contentTop;

  return StyleSheet.create({
    // The sheet's own colour goes on above it, once scrolled, and under the buttons as they fade in.
    screen: { flex: 1, backgroundColor },
    header: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: top + headerHeight,
      overflow: 'hidden',
      backgroundColor: isOnGrayBackground ? colors.background : colors.black,
    },
    scroll: { flex: 1, marginTop: top + TOP_BAR_HEIGHT },
    scrollContent: { flexGrow: 1 },
    /** Lets the photo show above the sheet; the header's texts reach a little under it. */
    window: { height: contentTop },
    title: {
      position: 'absolute',
      top: -(top + TOP_BAR_HEIGHT),
      left: 0,
      right: 0,
      height: top + headerHeight,
    },
    sheet: {
      flexGrow: 1,
      padding: layout.padding,
      borderTopLeftRadius: layout.radius,
      borderTopRightRadius: layout.radius,
      backgroundColor,
    },
  });
}
