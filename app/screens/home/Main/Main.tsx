import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { Haptics } from '@/app/ui/Haptics';
import { MealScreenMode, type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type SheetHandle } from '@/app/ui/sheets';
import { AddMealButton } from '../AddMealButton/AddMealButton';
import { useAddMealButtonScroll } from '../AddMealButton/useAddMealButtonScroll';
import { useModalQueue } from '../AddMealButton/useModalQueue';
import { BigLogButtonModal } from '../BigLogButtonModal/BigLogButtonModal';
import { CalendarModal } from '../CalendarModal/CalendarModal';
import { CalorieSummary } from '../CalorieSummary/CalorieSummary';
import { GoalBanner } from '../GoalBanner/GoalBanner';
import { GoalModal } from '../GoalModal/GoalModal';
import { Header } from '../Header/Header';
import {
  LogAgainTimeModal,
  type LogAgainTimeModalHandle,
} from '../LogAgainTimeModal/LogAgainTimeModal';
import { LoggedFood } from '../LoggedFood/LoggedFood';
import { WaterIntake } from '../WaterIntake/WaterIntake';
import { useNotifications } from '../reminders/useNotifications';
import { Background } from './Background';
import { useMainStyles } from './Main.styles';
import { selectIsGoalRaised } from './selectIsGoalRaised';
import { useSelectedDay } from './useSelectedDay';

/** Apart, so that a change of the reminders draws nothing anew. */
function Reminders() {
  useNotifications();
  return null;
}

/** One day of the diary at a glance. */
export function Main({ navigation }: ScreenProps<typeof NavigatorScreens.Main>) {
  const styles = useMainStyles();
  const { today, day, selectDay, selectToday } = useSelectedDay(navigation);
  const {
    scrollViewRef,
    scrollOffset,
    expansionRange,
    handleScroll,
    handleScrollEndDrag,
    handleMomentumScrollBegin,
    handleMomentumScrollEnd,
    handleWaterIntakeLayout,
  } = useAddMealButtonScroll();
  const isFocused = useIsFocused();
  const { bigLogButtonModalRef, handleAddMealPress } = useModalQueue({
    isFocused,
    navigation,
    day,
  });
  const dispatch = useAppDispatch();
  const { lastGoalTooltipClosedDate } = useAppSelector(Selectors.UserProperties.getState);
  const isGoalRaised = useAppSelector(state => day === today && selectIsGoalRaised(state, day));
  const calendarModal = useRef<SheetHandle>(null);
  const goalModal = useRef<SheetHandle>(null);
  const logAgainModal = useRef<LogAgainTimeModalHandle>(null);

  function openMeal(mealId: string) {
    Haptics.tap();
    navigation.navigate(NavigatorScreens.Meal, { mode: MealScreenMode.edit, mealId, date: day });
  }

  function openGoal() {
    Haptics.tap();
    void goalModal.current?.open();
  }

  const closeGoalBanner = () =>
    dispatch(Actions.UserProperties.update({ lastGoalTooltipClosedDate: toDayKey() }));

  return (
    <View style={styles.screen}>
      <Reminders />
      <Animated.ScrollView
        ref={scrollViewRef}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onScrollEndDrag={handleScrollEndDrag}
        onMomentumScrollBegin={handleMomentumScrollBegin}
        onMomentumScrollEnd={handleMomentumScrollEnd}
      >
        <Background />
        <Header
          selectedDate={day}
          onCalendarPress={() => void calendarModal.current?.open()}
          onTodayPress={selectToday}
          onProfilePress={() => navigation.navigate(NavigatorScreens.Settings)}
          onStreakPress={() => navigation.navigate(NavigatorScreens.Streak, { from: 'button' })}
        />
        <View style={styles.mascot} />
        <CalorieSummary
          selectedDate={day}
          isGoalInfoVisible={isGoalRaised}
          shouldDeferAnimation={false}
          onGoalPress={openGoal}
        />
        {isGoalRaised && !lastGoalTooltipClosedDate && (
          <GoalBanner onPress={openGoal} onClose={closeGoalBanner} />
        )}
        <LoggedFood
          day={day}
          scrollOffset={scrollOffset}
          onMealPress={openMeal}
          onLogAgain={meal => {
            Haptics.tap();
            logAgainModal.current?.open(meal);
          }}
        />
        <WaterIntake
          day={day}
          onPress={() => navigation.navigate(NavigatorScreens.WaterLog, { selectedDate: day })}
          onLayout={handleWaterIntakeLayout}
        />
      </Animated.ScrollView>
      <AddMealButton
        scrollOffset={scrollOffset}
        expansionRange={expansionRange}
        onPress={handleAddMealPress}
      />
      <CalendarModal ref={calendarModal} selectedDate={day} onDateSelected={selectDay} />
      <GoalModal ref={goalModal} selectedDate={day} />
      <LogAgainTimeModal ref={logAgainModal} />
      <BigLogButtonModal ref={bigLogButtonModalRef} onAddMeal={handleAddMealPress} />
    </View>
  );
}
