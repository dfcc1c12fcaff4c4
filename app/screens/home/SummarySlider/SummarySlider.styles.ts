/*
 * Defines the pages, cards and dots of the slider, along with the card frame that the health cards
 * reuse. A page is as wide as the window, which makes one paging step equal one page.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTheme, withAlpha } from '@/app/ui/theme';
import { useIsLargeText } from '@/app/ui/text';

/**
 * A minimum, not a fixed height, so cards can grow with large text.
 */
const CARD_HEIGHT = 112;

export function useSummarySliderStyles() {
  const colors = useTheme();
  const { width } = useWindowDimensions();
  const isLargeText = useIsLargeText();

  // The dots move up by 8 into the bottom padding of 19, which leaves 11 between them and the
  // card. As they overlap the pages there, they ignore touches and let swipes through.
  return StyleSheet.create({
    // Stretches to the height of the tallest page.
    page: { width, flexGrow: 1, paddingTop: 5, paddingBottom: 19, paddingHorizontal: 16 },
    card: {
      flexGrow: 1,
      minHeight: CARD_HEIGHT,
      borderRadius: 32,
      backgroundColor: colors.card,
      boxShadow: `0 4px 12px ${withAlpha(colors.shadow, 0.04)}`,
    },
    nutrients: isLargeText
      ? { justifyContent: 'center', gap: 12, padding: 20 }
      : { flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 24 },
    points: {
      flexDirection: 'row',
      alignSelf: 'center',
      gap: 12,
      marginTop: -8,
      pointerEvents: 'none',
    },
    point: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.darkStrong },
  });
}
