import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type MealRecord } from '@/app/state/meals/types';
import { StepTrackerModal } from '@/app/screens/wellness';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { MealScreenMode, type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type SheetHandle } from '@/app/ui/sheets';
import { AddMealButton } from '../AddMealButton/AddMealButton';
import { useAddMealButtonScroll } from '../AddMealButton/useAddMealButtonScroll';
import { useModalQueue } from '../AddMealButton/useModalQueue';
import { BigLogButtonModal } from '../BigLogButtonModal/BigLogButtonModal';
import { CalendarModal } from '../CalendarModal/CalendarModal';
import { DuckSequence } from '../DuckSequence/DuckSequence';
import { GoalModal } from '../GoalModal/GoalModal';
import { Header } from '../Header/Header';
import {
  LogAgainTimeModal,
  type LogAgainTimeModalHandle,
} from '../LogAgainTimeModal/LogAgainTimeModal';
import { LogOptionsModal } from '../LogOptionsModal/LogOptionsModal';
import { LoggedFood } from '../LoggedFood/LoggedFood';
import { SummarySlider } from '../SummarySlider/SummarySlider';
import { WaterIntake } from '../WaterIntake/WaterIntake';
import { Background } from './Background';
import { GoalSummary } from './GoalSummary';
import { HomeEffects } from './HomeEffects';
import { useMainStyles } from './Main.styles';
import { TodaysMealPlan } from './TodaysMealPlan';
import { useSelectedDay } from './useSelectedDay';
import { useStreakCelebration } from './useStreakCelebration';

/** Home screen with one day of the diary. */
export function Main({ navigation }: ScreenProps<typeof NavigatorScreens.Main>) {
  const styles = useMainStyles();
  const { today, day, selectDay, selectToday } = useSelectedDay(navigation);
  const isStreakCelebrated = useStreakCelebration(navigation);
  // The cards update after the header, without blocking input.
  const deferredDay = useDeferredValue(day);
  const isFocused = useIsFocused();
  const { bigLogButtonModalRef, logOptionsModalRef, handleAddMealPress } = useModalQueue({
    isFocused,
    navigation,
    day,
  });
  const { scrollViewRef, scrollOffset, expansionRange, ...scroll } = useAddMealButtonScroll();

  const calendarModal = useRef<SheetHandle>(null);
  const goalModal = useRef<SheetHandle>(null);
  const stepTrackerModal = useRef<SheetHandle>(null);
  const logAgainModal = useRef<LogAgainTimeModalHandle>(null);

  const openForDay = (
    screen:
      | typeof NavigatorScreens.ActivityHistory
      | typeof NavigatorScreens.AddActivity
      | typeof NavigatorScreens.WaterLog,
  ) => navigation.navigate(screen, { selectedDate: deferredDay });

  function openMeal(mealId: string) {
    // Two rows pressed at the same time would both open.
    if (!navigation.isFocused()) return;
    Haptics.tap();
    navigation.navigate(NavigatorScreens.Meal, {
      mode: MealScreenMode.edit,
      mealId,
      date: deferredDay,
    });
  }

  function logAgain(meal: MealRecord) {
    Haptics.tap();
    logAgainModal.current?.open(meal);
  }

  return (
    <View style={styles.screen}>
      <HomeEffects selectedDate={day} today={today} />
      <Animated.ScrollView
        ref={scrollViewRef}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={scroll.handleScroll}
        onScrollEndDrag={scroll.handleScrollEndDrag}
        onMomentumScrollBegin={scroll.handleMomentumScrollBegin}
        onMomentumScrollEnd={scroll.handleMomentumScrollEnd}
        onContentSizeChange={scroll.handleContentSizeChange}
        onLayout={scroll.handleViewportLayout}
      >
        <Background />
        <Header
          selectedDate={day}
          onCalendarPress={() => void calendarModal.current?.open()}
          onTodayPress={selectToday}
          onProfilePress={() => navigation.navigate(NavigatorScreens.Settings)}
          onStreakPress={() => navigation.navigate(NavigatorScreens.Streak, { from: 'button' })}
        />
        <DuckSequence style={styles.mascot} />
        <GoalSummary
          selectedDate={day}
          today={today}
          shouldDeferAnimation={isStreakCelebrated}
          onGoalPress={() => void goalModal.current?.open()}
        />
        <SummarySlider
          selectedDate={deferredDay}
          onStepsPress={() => void stepTrackerModal.current?.open()}
          onActivityPress={() => openForDay(NavigatorScreens.ActivityHistory)}
          onAddActivityPress={() => openForDay(NavigatorScreens.AddActivity)}
        />
        {deferredDay === today && <TodaysMealPlan today={today} navigation={navigation} />}
        <LoggedFood day={deferredDay} onMealPress={openMeal} onLogAgain={logAgain} />
        <WaterIntake
          day={deferredDay}
          onPress={() => openForDay(NavigatorScreens.WaterLog)}
          onLayout={scroll.handleWaterIntakeLayout}
        />
      </Animated.ScrollView>
      <AddMealButton
        scrollOffset={scrollOffset}
        expansionRange={expansionRange}
        onPress={handleAddMealPress}
      />
      <CalendarModal ref={calendarModal} selectedDate={day} onDateSelected={selectDay} />
      <GoalModal ref={goalModal} selectedDate={day} />
      <StepTrackerModal ref={stepTrackerModal} />
      <LogAgainTimeModal ref={logAgainModal} />
      <LogOptionsModal ref={logOptionsModalRef} selectedDate={day} />
      <BigLogButtonModal ref={bigLogButtonModalRef} onAddMeal={handleAddMealPress} />
    </View>
  );
}
