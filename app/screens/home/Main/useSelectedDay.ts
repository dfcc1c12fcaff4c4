import { useEffect, useEffectEvent, useState } from 'react';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';

export type HomeNavigation = ScreenProps<typeof NavigatorScreens.Main>['navigation'];

/** Selected day of the home screen. It resets to today when the date changes. */
export function useSelectedDay(navigation: HomeNavigation) {
  const today = useTodayDate();
  const [lastToday, setLastToday] = useState(today);
  const [chosenDay, selectDay] = useState<string>();
  if (lastToday !== today) {
    setLastToday(today);
    selectDay(undefined);
  }
  const selectToday = () => selectDay(undefined);

  const handleTabPress = useEffectEvent(() => {
    // Returning from another tab keeps the day: its `tabPress` fires before the screen is focused.
    if (navigation.isFocused()) selectToday();
  });
  useEffect(
    () => navigation.getParent()?.addListener('tabPress' as never, () => handleTabPress()),
    [navigation],
  );

  return { today, day: chosenDay ?? today, selectDay, selectToday };
}
