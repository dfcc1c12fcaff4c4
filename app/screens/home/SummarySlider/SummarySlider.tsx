/*
 * Lays out three horizontally paged slides for the selected day, with a dot for each below them.
 * Scroll events go to usePageTracking, which returns the active page, and that index highlights
 * the matching dot. Dragging with a mouse is added through the ref of the scroll view. The date
 * reaches each slide, while the remaining props are callbacks for the health slide.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';
import { type HealthCardsProps } from './HealthCards';
import { HealthSlide } from './HealthSlide';
import { MacrosSlide } from './MacrosSlide';
import { PaginationPoint } from './PaginationPoint';
import { SecondaryNutrientsSlide } from './SecondaryNutrientsSlide';
import { useSummarySliderStyles } from './SummarySlider.styles';
import { usePageTracking } from './usePageTracking';

/**
 * Provides the number of pages and the keys of the dots, not the slides themselves. Its length and
 * order must match the children of the ScrollView, or the dots would point to the wrong page.
 */
const PAGES = ['macros', 'secondaryNutrients', 'health'];

export function SummarySlider({ selectedDate, ...healthActions }: HealthCardsProps) {
  const styles = useSummarySliderStyles();
  const pages = useRef<ScrollView>(null);
  useMouseDragScroll(pages, { isPaged: true });
  // handleScroll runs during the movement, so the dots change midway through a swipe.
  // handleSettled runs when the momentum ends and gives the haptic feedback.
  const { activePage, handleScroll, handleSettled } = usePageTracking(PAGES.length);

  return (
    <View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onMomentumScrollEnd={handleSettled}
      >
        <NutrientsPage>
          <MacrosSlide selectedDate={selectedDate} />
        </NutrientsPage>
        <NutrientsPage>
          <SecondaryNutrientsSlide selectedDate={selectedDate} />
        </NutrientsPage>
        <View style={styles.page}>
          <HealthSlide selectedDate={selectedDate} {...healthActions} />
        </View>
      </ScrollView>
      <View style={styles.points}>
        {PAGES.map((page, index) => (
          <PaginationPoint key={page} isActive={index === activePage} />
        ))}
      </View>
    </View>
  );
}

/**
 * Puts a whole slide into one card. The health slide doesn't use it, because it draws its own
 * cards on the bare page.
 */
function NutrientsPage({ children }: { children: ReactNode }) {
  const styles = useSummarySliderStyles();

  return (
    <View style={styles.page}>
      <View style={[styles.card, styles.nutrients]}>{children}</View>
    </View>
  );
}
