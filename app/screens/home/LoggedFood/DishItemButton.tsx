import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { type MealRecord } from '@/app/state/meals/types';
import { IconButton, ScalablePress } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { MealPhoto } from '@/app/ui/MealPhoto';
import { ContextMenu } from '@/app/ui/menus';
import { useTheme } from '@/app/ui/theme';
import { DishItemButtonVariant, useDishItemButtonStyles } from './DishItemButton.styles';
import { DishTexts } from './DishTexts';
import { getMealMotion } from './mealMotion';
import { useDeleteMeal } from './useDeleteMeal';
import { useMealMenu } from './useMealMenu';
import { useRowMotion } from './useRowMotion';
import { useSwipeAside } from './useSwipeAside';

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
  const { t } = useTranslation();
  const theme = useTheme();
  const styles = useDishItemButtonStyles(variant);
  const motion = getMealMotion(item);
  const deletion = useDeleteMeal(motion, onDelete);
  const { isAside, rowStyle, contentStyle, deleteAreaStyle } = useRowMotion(motion, variant);
  const { gesture, isSwipe } = useSwipeAside({
    pulled: motion.pulled,
    onPulledOff: deletion.askAfterSwipe,
  });

  const menuEntries = useMealMenu({
    meal: item,
    date,
    onLogAgain,
    onDelete: deletion.askAfterMenu,
  });

  function handlePress() {
    if (!isSwipe.get()) onItemPress(item.id);
  }

  return (
    <Animated.View style={[styles.row, style, rowStyle]}>
      {isAside && (
        <Animated.View style={[styles.deleteArea, deleteAreaStyle]}>
          <IconButton
            Icon={Icons.px24.Basket}
            accessibilityLabel={t('accessibility.deleteLabel')}
            fillColor={theme.C14}
            hitSlop={0}
            onPress={deletion.ask}
            style={styles.deleteButton}
          />
        </Animated.View>
      )}
      <ContextMenu accessibilityLabel={item.name} entries={menuEntries}>
        {openMenu => (
          <GestureDetector gesture={gesture} touchAction="pan-y">
            <Animated.View style={[styles.content, contentStyle]}>
              <ScalablePress scaleValue={0.95} style={styles.pressPlace}>
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={item.name}
                  hitSlop={{ left: 16, right: 16 }}
                  onPress={handlePress}
                  onLongPress={openMenu}
                  style={styles.pressable}
                >
                  <View style={styles.photoFrame}>
                    <MealPhoto path={item.imgThumbPath || item.imgPath} style={styles.photo} />
                  </View>
                  <DishTexts meal={item} variant={variant} />
                </Pressable>
              </ScalablePress>
            </Animated.View>
          </GestureDetector>
        )}
      </ContextMenu>
      {variant === DishItemButtonVariant.standard && !isLast && <View style={styles.divider} />}
    </Animated.View>
  );
}
