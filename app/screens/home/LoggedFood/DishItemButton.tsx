import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsDailyLogAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type MealRecord } from '@/app/state/meals/types';
import { Press } from '@/app/ui/buttons';
import { MealPhoto } from '@/app/ui/pictures/MealPhoto';
import { ContextMenu } from '@/app/ui/menus';
import {
  DishItemButtonVariant,
  useDishItemButtonStyles,
  useRowLook,
} from '@/app/ui/mealRow/DishItemButton.styles';
import { useDeleteMeal } from '@/app/ui/mealRow/useDeleteMeal';
import { getRowMotion, SwipeRow } from '@/app/ui/swipeRow';
import { DishTexts, useMealLabel } from './DishTexts';
import { useMealMenu } from './useMealMenu';

interface DishItemButtonProps {
  item: MealRecord;
  /** The diary's day in which the meal stands. */
  date: string;
  /** Called when the person has confirmed it and the row has folded up. */
  onDelete: () => void;
  onItemPress: (mealId: string) => void;
  onLogAgain: (meal: MealRecord) => void;
  /** Without the divider that a standard row draws below itself. */
  isLast?: boolean;
  variant?: DishItemButtonVariant;
  style?: StyleProp<ViewStyle>;
}

/** Lets the context menu close before the question comes. */
const MENU_DELAY = 800;

const trackDeletion = () => AnalyticsEvents.DailyLog.action(AnalyticsDailyLogAction.deleteMeal);

/** A meal in a list: tap to open it, hold for its menu, pull it aside to delete it. */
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
  const look = useRowLook(variant);
  const getLabel = useMealLabel();
  const motion = getRowMotion(item);
  const deletion = useDeleteMeal(motion, 'main.deleteAlert', onDelete);
  const menuEntries = useMealMenu({
    meal: item,
    date,
    onLogAgain,
    onDelete: () => void setTimeout(deletion.ask, MENU_DELAY),
  });

  function handlePress() {
    if (!motion.isSwipe.get()) onItemPress(item.id);
  }

  return (
    <View style={style}>
      <SwipeRow
        motion={motion}
        look={look}
        onDeletePress={deletion.ask}
        onPulledOff={() => deletion.askAfterSwipe(trackDeletion)}
        contentStyle={styles.content}
      >
        <ContextMenu accessibilityLabel={item.name} entries={menuEntries}>
          {openMenu => (
            <Press
              accessibilityLabel={getLabel(item)}
              hitSlop={{ left: 16, right: 16 }}
              onPress={handlePress}
              onLongPress={openMenu}
              style={styles.pressable}
              placeStyle={{ height: look.height }}
              scaleValue={0.95}
            >
              <View style={styles.photoFrame}>
                <MealPhoto path={item.imgThumbPath || item.imgPath} style={styles.photo} />
              </View>
              <DishTexts meal={item} variant={variant} />
            </Press>
          )}
        </ContextMenu>
      </SwipeRow>
      {variant === DishItemButtonVariant.standard && !isLast && <View style={styles.divider} />}
    </View>
  );
}
