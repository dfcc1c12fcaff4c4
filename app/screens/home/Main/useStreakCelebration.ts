import { useEffect, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isAppFocused } from '@/platform/isAppFocused';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { type HomeNavigation } from './useSelectedDay';

/** Opens the streak screen after a meal extends the streak. Returns whether it covers Home. */
export function useStreakCelebration(navigation: HomeNavigation): boolean {
  const { currentStreak, today } = useStreaks();
  const [lastState, setLastState] = useState({ today, streak: currentStreak, isCelebrated: false });

  if (currentStreak !== lastState.streak || today !== lastState.today) {
    // After travelling west, the streak also grows when a day begins that already has meals.
    const hasGrown = today === lastState.today && currentStreak > lastState.streak;
    setLastState({ today, streak: currentStreak, isCelebrated: hasGrown && isAppFocused() });
  }

  useEffect(() => {
    if (!lastState.isCelebrated) return;
    AnalyticsEvents.Main.Streak.logged(lastState.streak);
    // In a separate task, so that logging the meal isn't slowed down.
    setTimeout(() => navigation.navigate(NavigatorScreens.Streak, { from: 'log' }));
  }, [lastState, navigation]);

  useEffect(
    () =>
      navigation.addListener('focus', () =>
        setLastState(state => (state.isCelebrated ? { ...state, isCelebrated: false } : state)),
      ),
    [navigation],
  );

  return lastState.isCelebrated;
}
