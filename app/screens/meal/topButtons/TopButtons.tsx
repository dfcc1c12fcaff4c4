import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMealState } from '@/app/state/meals/MealSession';
import { MealScreenState } from '@/app/state/meals/types';
import { Icons } from '@/app/ui/icons';
import { ContextMenu, type MenuEntry } from '@/app/ui/menus';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { isFromFavorites, type MealRoute } from '../mealNavigation';
import { MealTimeButton } from './MealTimeButton';
import { TopButton } from './TopButton';
import { useCloseMeal } from './useCloseMeal';
import { useMealMenu } from './useMealMenu';
import { useShareMeal } from './useShareMeal';

interface TopButtonsProps {
  route: MealRoute;
  hasUnsavedChanges: boolean;
  translationY: SharedValue<number>;
}

export function TopButtons({ route, hasUnsavedChanges, translationY }: TopButtonsProps) {
  const { mealScreenState: state } = useMealState();
  const entries = useMealMenu(route);
  const isShown = state === MealScreenState.result || state === MealScreenState.edit;

  return (
    <TopButtonsBar
      translationY={translationY}
      lightTheme={useIsCardLayout() && isShown}
      hasTimeButton={isShown && !(state === MealScreenState.edit && isFromFavorites(route.params))}
      entries={isShown ? entries : undefined}
      onClose={useCloseMeal(route, hasUnsavedChanges)}
    />
  );
}

interface TopButtonsBarProps {
  translationY: SharedValue<number>;
  lightTheme: boolean;
  hasTimeButton: boolean;
  /** Menu entries, once the meal is loaded. The card layout only has a share button instead. */
  entries?: MenuEntry[];
  onClose: () => void;
}

export function TopButtonsBar({
  hasTimeButton,
  entries,
  onClose,
  ...buttonProps
}: TopButtonsBarProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const { top } = useSafeAreaInsets();
  const isCardLayout = useIsCardLayout();
  const { meal } = useMealState();
  const share = useShareMeal();

  return (
    <View pointerEvents="box-none" style={[styles.bar, { top, paddingTop: isCardLayout ? 12 : 8 }]}>
      <View style={styles.side}>
        <TopButton
          {...buttonProps}
          Icon={Icons.px24.Xmark15Semibold}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          onPress={onClose}
        />
      </View>
      {hasTimeButton && <MealTimeButton {...buttonProps} style={styles.time} />}
      <View style={[styles.side, styles.end]}>
        {entries && isCardLayout && (
          <TopButton
            {...buttonProps}
            Icon={Icons.px24.Share}
            accessibilityLabel={t('meal.share')}
            onPress={share}
          />
        )}
        {entries && !isCardLayout && (
          <ContextMenu accessibilityLabel={meal?.name ?? ''} entries={entries}>
            {open => (
              <TopButton
                {...buttonProps}
                Icon={Icons.px24.Ellipsis20}
                accessibilityLabel={joinLabel(...entries.map(({ title }) => title))}
                onPress={open}
              />
            )}
          </ContextMenu>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    // Above the content, although it comes first for the reading order.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
  },
  /** Equal widths keep the time centered. */
  side: { flex: 1, flexBasis: 40, alignItems: 'flex-start', minWidth: 40 },
  end: { alignItems: 'flex-end' },
  time: { flexShrink: 1 },
});
