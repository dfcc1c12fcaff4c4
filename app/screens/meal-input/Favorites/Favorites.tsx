import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { FlatList, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { getDateTimeForDate } from '@/app/state/dates';
import { type MealRecord } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { CloseButton } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Images } from '@/app/assets/images';
import { useEntryNavigation } from '../useEntryNavigation';
import { FavoriteDishItemButton } from './FavoriteDishItemButton';
import { useFavoritesStyles } from './Favorites.styles';
import { useHeaderMotion } from './useHeaderMotion';

export function Favorites({ selectedDate }: { selectedDate?: string }) {
  const { t } = useTranslation();
  const styles = useFavoritesStyles();
  const dispatch = useAppDispatch();
  const { close, openMeal } = useEntryNavigation();
  const meals = useAppSelector(Selectors.FavoriteMeals.getMeals);
  const title = t('favoriteMeal.favoriteFoods');
  const autoSize = useAutoSizeStyle({});
  const { separatorStyle, titleStyle, handleScroll } = useHeaderMotion();

  function logAgain(id: string) {
    const meal = Selectors.FavoriteMeals.getMealById(store.getState(), id);
    if (!meal) return;
    Haptics.tap();
    openMeal({
      mode: MealScreenMode.result,
      meal: { ...meal, datetime: getDateTimeForDate(selectedDate) },
      fromFavoriteMealInputEntry: true,
      selectedDate,
    });
  }

  function remove({ id, ...meal }: MealRecord) {
    dispatch(Actions.FavoriteMeals.removeFavoriteMeal(id));
    AnalyticsEvents.Meal.removeFromFavorites({ meal });
  }

  return (
    <View style={styles.layout}>
      <View style={styles.bar}>
        <Animated.View style={[styles.separator, separatorStyle]} />
      </View>
      <FlatList
        role={meals.length > 0 ? 'list' : undefined}
        data={[...meals].reverse()}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <FavoriteDishItemButton
            item={item}
            selectedDate={selectedDate}
            onAddPress={logAgain}
            onDelete={remove}
            isLast={item === meals[0]}
          />
        )}
        ListHeaderComponent={
          <Animated.Text style={[autoSize(styles.title, title), titleStyle]}>{title}</Animated.Text>
        }
        ListEmptyComponent={NoFavorites}
        bounces={false}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        windowSize={5}
        contentContainerStyle={meals.length > 0 ? styles.filled : styles.empty}
      />
      <CloseButton onPress={close} />
    </View>
  );
}

function NoFavorites() {
  const { t } = useTranslation();
  const styles = useFavoritesStyles();

  return (
    <View style={styles.emptyState}>
      <Image
        accessibilityLabel=""
        source={Images.meal.noFavorites}
        contentFit="contain"
        style={styles.image}
      />
      <Text style={styles.emptyTitle}>{t('favoriteMeal.empty.title')}</Text>
      <Text style={styles.emptyText}>{t('favoriteMeal.empty.description')}</Text>
    </View>
  );
}
