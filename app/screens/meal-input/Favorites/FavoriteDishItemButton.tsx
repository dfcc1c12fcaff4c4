import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type MealRecord } from '@/app/state/meals/types';
import { IconButton, PressableScale } from '@/app/ui/buttons';
import { DishName } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import {
  DishItemButtonVariant,
  useDishItemButtonStyles,
  useRowLayout,
} from '@/app/ui/mealRow/DishItemButton.styles';
import { MealPhoto } from '@/app/ui/images/MealPhoto';
import { ContextMenu } from '@/app/ui/menus';
import { useDeleteMeal } from '@/app/ui/mealRow/useDeleteMeal';
import { collapseRow, SwipeableRow, useRowSwipeState } from '@/app/ui/swipeRow';
import { useTheme } from '@/app/ui/theme';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useFavoriteMenu } from './useFavoriteMenu';

interface FavoriteDishItemButtonProps {
  item: MealRecord;
  selectedDate?: string;
  onAddPress: (id: string) => void;
  /** Called when the row has collapsed. */
  onDelete: (meal: MealRecord) => void;
  isLast: boolean;
}

const { standard } = DishItemButtonVariant;

/** Favorite meal. Tap to log it again, swipe to delete it. */
export const FavoriteDishItemButton = memo(function FavoriteDishItemButton({
  item,
  selectedDate,
  onAddPress,
  onDelete,
  isLast,
}: FavoriteDishItemButtonProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const getFoodLabel = useFoodLabel();
  const colors = useTheme();
  const styles = useDishItemButtonStyles(standard);
  const rowLayout = useRowLayout(standard);
  const { dimStyle, dim, restore } = useDimming();
  const calories = t('kcal', { count: item.macrosTotal.kcal });
  const swipeState = useRowSwipeState();
  const remove = () => onDelete(item);
  const deletion = useDeleteMeal(swipeState, 'favoriteMeal.deleteAlert', remove);
  const entries = useFavoriteMenu({ meal: item, selectedDate, onDelete: deletion.confirmDelete });

  function handlePress() {
    if (swipeState.swipeOffset.get() === 0 && !swipeState.isSwipe.get()) onAddPress(item.id);
  }

  return (
    <View role="listitem">
      <SwipeableRow
        swipeState={swipeState}
        layout={rowLayout}
        // Unlike the menu and a full swipe, the delete button needs no confirmation.
        onDeletePress={() => collapseRow(swipeState, remove)}
        onFullSwipe={() => deletion.confirmDeleteAfterSwipe()}
        contentStyle={[styles.content, rowStyles.row]}
      >
        <PressableScale
          role="button"
          accessibilityLabel={getFoodLabel(item.name, item.macrosTotal.kcal)}
          onPress={handlePress}
          // Without this handler, a long press would also call `onPress`.
          onLongPress={() => undefined}
          onPressIn={dim}
          onPressOut={restore}
          style={rowStyles.press}
          containerStyle={rowStyles.press}
        >
          <Animated.View style={[styles.pressable, dimStyle]}>
            <View style={styles.photoFrame}>
              <MealPhoto path={item.imgThumbPath || item.imgPath} style={styles.photo} />
            </View>
            <View style={styles.texts}>
              <Text style={styles.calories}>{calories}</Text>
              <DishName numberOfLines={2} style={styles.name}>
                {item.name}
              </DishName>
            </View>
          </Animated.View>
        </PressableScale>
        <View style={rowStyles.menu}>
          <ContextMenu accessibilityLabel={item.name} entries={entries}>
            {open => (
              <IconButton
                Icon={Icons.px24.More}
                accessibilityLabel={joinLabel(...entries.map(({ title }) => title))}
                fillColor={colors.text}
                hitSlop={8}
                onPress={open}
                style={[rowStyles.menuButton, { backgroundColor: colors.background }]}
              />
            )}
          </ContextMenu>
        </View>
      </SwipeableRow>
      {!isLast && <View style={styles.divider} />}
    </View>
  );
});

function useDimming() {
  const opacity = useSharedValue(1);
  const fadeTo = (target: number) => () => opacity.set(withTiming(target, { duration: 120 }));

  return {
    dimStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    dim: fadeTo(0.64),
    restore: fadeTo(1),
  };
}

const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  press: { flex: 1 },
  menu: { paddingTop: 24, paddingEnd: 16 },
  menuButton: { width: 36, height: 36, borderRadius: 18 },
});
