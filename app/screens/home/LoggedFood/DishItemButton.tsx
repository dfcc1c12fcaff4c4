import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsDailyLogAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type MealRecord } from '@/app/state/meals/types';
import { PressableScale } from '@/app/ui/buttons';
import { MealPhoto } from '@/app/ui/images/MealPhoto';
import { ContextMenu } from '@/app/ui/menus';
import {
  DishItemButtonVariant,
  useDishItemButtonStyles,
  useRowLayout,
} from '@/app/ui/mealRow/DishItemButton.styles';
import { useDeleteMeal } from '@/app/ui/mealRow/useDeleteMeal';
import { SwipeableRow, useRowSwipeState } from '@/app/ui/swipeRow';
import { DishTexts, useMealLabel } from './DishTexts';
import { useMealMenu } from './useMealMenu';

interface DishItemButtonProps {
  item: MealRecord;
  /** Day of the diary that contains the meal. */
  date: string;
  /** Called after the user has confirmed and the row has collapsed. */
  onDelete: () => void;
  onItemPress: (mealId: string) => void;
  onLogAgain: (meal: MealRecord) => void;
  /** Hides the divider of a standard row. */
  isLast?: boolean;
  /** `standard` is currently unused here: the diary passes `summary`. */
  variant?: DishItemButtonVariant;
  style?: StyleProp<ViewStyle>;
}

/** Lets the context menu close before the confirmation opens. */
const MENU_CLOSING_DELAY = 800;

const trackDeletion = () => AnalyticsEvents.DailyLog.action(AnalyticsDailyLogAction.deleteMeal);

/** Meal in a list. Tap to open it, hold for its menu, swipe to delete it. */
export function DishItemButton({
  item,
  date,
  onDelete,
  onItemPress,
  onLogAgain,
  isLast = false,
  variant = DishItemButtonVariant.standard,
  style,
}: DishItemButtonProps) {
  const styles = useDishItemButtonStyles(variant);
  const rowLayout = useRowLayout(variant);
  const getLabel = useMealLabel();
  const swipeState = useRowSwipeState();
  const deletion = useDeleteMeal(swipeState, 'main.deleteAlert', onDelete);
  const menuEntries = useMealMenu({
    meal: item,
    date,
    onLogAgain,
    onDelete: () => void setTimeout(deletion.confirmDelete, MENU_CLOSING_DELAY),
  });

  function handlePress() {
    if (!swipeState.isSwipe.get()) onItemPress(item.id);
  }

  return (
    <View style={style}>
      <SwipeableRow
        swipeState={swipeState}
        layout={rowLayout}
        onDeletePress={deletion.confirmDelete}
        onFullSwipe={() => deletion.confirmDeleteAfterSwipe(trackDeletion)}
        contentStyle={styles.content}
      >
        <ContextMenu accessibilityLabel={item.name} entries={menuEntries}>
          {openMenu => (
            <PressableScale
              accessibilityLabel={getLabel(item)}
              hitSlop={{ left: 16, right: 16 }}
              onPress={handlePress}
              onLongPress={openMenu}
              style={styles.pressable}
              containerStyle={{ height: rowLayout.height }}
              scaleValue={0.95}
            >
              <View style={styles.photoFrame}>
                <MealPhoto path={item.imgThumbPath || item.imgPath} style={styles.photo} />
              </View>
              <DishTexts meal={item} variant={variant} />
            </PressableScale>
          )}
        </ContextMenu>
      </SwipeableRow>
      {variant === DishItemButtonVariant.standard && !isLast && <View style={styles.divider} />}
    </View>
  );
}
