import { useEffect, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isAppFocused } from '@/platform/isAppFocused';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { type HomeNavigation } from './useSelectedDay';

/**
 * Opens the streak's screen when the streak grows while Home is there: not at a launch, not when meals
 * are deleted, and not when they were logged in another tab of the browser. Answers whether Home is about to be covered, or still is.
 */
export function useStreakCelebration(navigation: HomeNavigation): boolean {
  const { currentStreak, today } = useStreaks();
  const [known, setKnown] = useState({ today, streak: currentStreak, isCelebrated: false });

  if (currentStreak !== known.streak || today !== known.today) {
    // On a journey west yesterday comes back, and with it a streak that was already celebrated.
    const hasGrown = today === known.today && currentStreak > known.streak;
    setKnown({ today, streak: currentStreak, isCelebrated: hasGrown && isAppFocused() });
  }

  useEffect(() => {
    if (!known.isCelebrated) return;
    AnalyticsEvents.Main.Streak.logged(known.streak);
    // A task of its own: in the one that logs the meal there is enough to do.
    setTimeout(() => navigation.navigate(NavigatorScreens.Streak, { from: 'log' }));
  }, [known, navigation]);

  useEffect(
    () =>
      navigation.addListener('focus', () =>
        setKnown(now => (now.isCelebrated ? { ...now, isCelebrated: false } : now)),
      ),
    [navigation],
  );

  return known.isCelebrated;
}
