import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { useMealState } from '@/app/state/meals/MealVisit';
import { MealScreenState } from '@/app/state/meals/types';
import { Icons } from '@/app/ui/icons';
import { ContextMenu, nameMenu } from '@/app/ui/menus';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { isFromFavorites, type MealRoute } from '../visit';
import { MealTimeButton } from './MealTimeButton';
import { TopButton } from './TopButton';
import { useTopButtonsStyles } from './TopButtons.styles';
import { useCloseMeal } from './useCloseMeal';
import { useMealMenu } from './useMealMenu';
import { useShareMeal } from './useShareMeal';

interface TopButtonsProps {
  route: MealRoute;
  /** Whether a stored meal isn't what it was any more. */
  isChanged: boolean;
  translationY: SharedValue<number>;
}

/** The ways out of the meal, to its time, and to all else that can be done with it. */
export function TopButtons({ route, isChanged, translationY }: TopButtonsProps) {
  const { t } = useTranslation();
  const isCardLayout = useIsCardLayout();
  const styles = useTopButtonsStyles(isCardLayout);
  const { meal, mealScreenState: state } = useMealState();
  const close = useCloseMeal(route, isChanged);
  const share = useShareMeal();
  const entries = useMealMenu(route);

  const isShown = state === MealScreenState.result || state === MealScreenState.edit;
  const hasTime = isShown && !(state === MealScreenState.edit && isFromFavorites(route.params));
  const look = { translationY, lightTheme: isCardLayout && isShown };

  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <View style={styles.side}>
        <TopButton
          {...look}
          Icon={Icons.px24.Xmark15Semibold}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          onPress={close}
        />
      </View>
      {hasTime && <MealTimeButton {...look} style={styles.time} />}
      <View style={[styles.side, styles.end]}>
        {isShown && isCardLayout && (
          <TopButton
            {...look}
            Icon={Icons.px24.Share}
            accessibilityLabel={t('meal.share')}
            onPress={share}
          />
        )}
        {isShown && !isCardLayout && (
          <ContextMenu accessibilityLabel={meal?.name ?? ''} entries={entries}>
            {open => (
              <TopButton
                translationY={translationY}
                Icon={Icons.px24.Ellipsis20}
                accessibilityLabel={nameMenu(entries)}
                onPress={open}
              />
            )}
          </ContextMenu>
        )}
      </View>
    </View>
  );
}
