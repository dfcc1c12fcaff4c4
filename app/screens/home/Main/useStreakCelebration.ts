import { useEffect, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isAppFocused } from '@/platform/isAppFocused';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { type HomeNavigation } from './useSelectedDay';

/**
 * Opens the streak screen when a new meal extends the streak, but not at launch, after a deletion
 * or for a meal logged in another browser tab. Returns whether Home is covered by it or about to
 * be.
 */
export function useStreakCelebration(navigation: HomeNavigation): boolean {
  const { currentStreak, today } = useStreaks();
  const [known, setKnown] = useState({ today, streak: currentStreak, isCelebrated: false });

  if (currentStreak !== known.streak || today !== known.today) {
    // Ignores growth caused by a date change: after travelling west, the same streak would count as
    // new again.
    const hasGrown = today === known.today && currentStreak > known.streak;
    setKnown({ today, streak: currentStreak, isCelebrated: hasGrown && isAppFocused() });
  }

  useEffect(() => {
    if (!known.isCelebrated) return;
    AnalyticsEvents.Main.Streak.logged(known.streak);
    // In a separate task, so that logging the meal isn't slowed down.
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
