import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/app/ui/icons';
import { ContextMenu, nameMenu } from '@/app/ui/menus';
import { useTheme } from '@/app/ui/theme';
import { useMealState } from '@/app/state/meals/MealVisit';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { useResultActions } from '../result/useResultActions';
import { MealTimeButton } from '../topButtons/MealTimeButton';
import { TopButton } from '../topButtons/TopButton';
import { useTopButtonsStyles } from '../topButtons/TopButtons.styles';
import { useShareMeal } from '../topButtons/useShareMeal';
import { LIGHT_FROM } from '../useScrollHeader';

interface PlannedTopButtonsProps {
  isLogging: boolean;
  translationY: SharedValue<number>;
  onClose: () => void;
}

/** The ways out of a planned dish, to its time, and to all else that can be done with it. */
export function PlannedTopButtons({ isLogging, translationY, onClose }: PlannedTopButtonsProps) {
  const { t } = useTranslation();
  const isCardLayout = useIsCardLayout();
  const styles = useTopButtonsStyles(isCardLayout);
  const share = useShareMeal();
  const { openMealEdit } = useResultActions();
  const { meal } = useMealState();
  const entries = [
    { title: t('meal.edit'), Icon: Icons.px24.Edit, onPress: openMealEdit },
    { title: t('meal.share'), Icon: Icons.px24.Share, onPress: share },
  ];
  const look = { translationY, lightTheme: isCardLayout };
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  // Over the picture the buttons stand alone; what scrolls under them later is hidden.
  const paperStyle = useAnimatedStyle(() => ({
    opacity: isCardLayout ? 1 : Math.min(Math.max((translationY.get() - LIGHT_FROM) / 40, 0), 1),
  }));

  return (
    <>
      <Animated.View
        pointerEvents="none"
        style={[paper.bar, { height: top + 56, backgroundColor: colors.ground }, paperStyle]}
      />
      <View pointerEvents="box-none" style={styles.bar}>
        <View style={styles.side}>
          <TopButton
            {...look}
            Icon={Icons.px24.Xmark15Semibold}
            accessibilityLabel={t('accessibility.closeButtonLabel')}
            onPress={onClose}
          />
        </View>
        {isLogging && <MealTimeButton {...look} style={styles.time} />}
        <View style={[styles.side, styles.end]}>
          {isLogging && isCardLayout && (
            <TopButton
              {...look}
              Icon={Icons.px24.Share}
              accessibilityLabel={t('meal.share')}
              onPress={share}
            />
          )}
          {isLogging && !isCardLayout && (
            <ContextMenu accessibilityLabel={meal?.name ?? ''} entries={entries}>
              {open => (
                <TopButton
                  {...look}
                  Icon={Icons.px24.Ellipsis20}
                  accessibilityLabel={nameMenu(entries)}
                  onPress={open}
                />
              )}
            </ContextMenu>
          )}
        </View>
      </View>
    </>
  );
}

const paper = StyleSheet.create({ bar: { position: 'absolute', top: 0, start: 0, end: 0 } });
