import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';

/** Space for the top buttons above the scroll view. */
const TOP_BAR_HEIGHT = 56;

const SHEET_LAYOUT = { headerHeight: 396, contentTop: 285, radius: 32, padding: 16 };
const CARD_LAYOUT = { headerHeight: 346, contentTop: 235, radius: 32, padding: 12 };
const NO_PHOTO_LAYOUT = { ...CARD_LAYOUT, contentTop: 28, radius: 0 };

/** Approximate height of the content after a failed scan. */
const FAILED_HEIGHT = 520;
const MIN_PHOTO_AREA_HEIGHT = 28;

interface MealLayout {
  isCardLayout: boolean;
  /** For results in the card layout, which show the photo in the content, not in the header. */
  isOnGrayBackground: boolean;
  /** After a failed scan, the content ends in buttons that must stay visible. */
  isFailed: boolean;
}

export function useMealStyles({ isCardLayout, isOnGrayBackground, isFailed }: MealLayout) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const layout = isOnGrayBackground ? NO_PHOTO_LAYOUT : isCardLayout ? CARD_LAYOUT : SHEET_LAYOUT;
  const backgroundColor = isOnGrayBackground ? colors.background : colors.card;
  const maxContentTop = Math.max(
    height - top - TOP_BAR_HEIGHT - FAILED_HEIGHT,
    MIN_PHOTO_AREA_HEIGHT,
  );
  const contentTop = isFailed ? Math.min(layout.contentTop, maxContentTop) : layout.contentTop;
  const headerHeight = layout.headerHeight - layout.contentTop + contentTop;

  return StyleSheet.create({
    // Same color as the sheet: it is visible above the scrolled sheet and behind the top buttons.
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
    /** Space above the sheet that shows the photo. The header extends a little below it. */
    photoArea: { height: contentTop },
    /** Covers the header, but scrolls with the content. */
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
