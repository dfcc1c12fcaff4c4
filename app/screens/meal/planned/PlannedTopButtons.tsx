import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { useResultActions } from '../result/useResultActions';
import { TopButtonsBar } from '../topButtons/TopButtons';
import { useShareMeal } from '../topButtons/useShareMeal';
import { DARK_CONTENT_SCROLL_OFFSET } from '../useScrollHeader';

interface PlannedTopButtonsProps {
  isLogging: boolean;
  translationY: SharedValue<number>;
  onClose: () => void;
}

export function PlannedTopButtons({ isLogging, translationY, onClose }: PlannedTopButtonsProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const isCardLayout = useIsCardLayout();
  const { openMealEdit } = useResultActions();
  const entries = [
    { title: t('meal.edit'), Icon: Icons.px24.Edit, onPress: openMealEdit },
    { title: t('meal.share'), Icon: Icons.px24.Share, onPress: useShareMeal() },
  ];
  // Transparent over the image. After scrolling it hides the content behind the buttons.
  const backgroundStyle = useAnimatedStyle(() => ({
    opacity: isCardLayout
      ? 1
      : Math.min(Math.max((translationY.get() - DARK_CONTENT_SCROLL_OFFSET) / 40, 0), 1),
  }));

  return (
    <>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.background,
          { height: top + 56, backgroundColor: colors.background },
          backgroundStyle,
        ]}
      />
      <TopButtonsBar
        translationY={translationY}
        lightTheme={isCardLayout}
        hasTimeButton={isLogging}
        entries={isLogging ? entries : undefined}
        onClose={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, start: 0, end: 0 },
});
