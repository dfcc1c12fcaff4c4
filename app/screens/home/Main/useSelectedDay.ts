import { useEffect, useEffectEvent, useState } from 'react';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';

export type HomeNavigation = ScreenProps<typeof NavigatorScreens.Main>['navigation'];

/** The day that the screen shows: today, until another is chosen; a choice ends with its day. */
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
    // The press that brings the screen back from another tab comes before it has the focus.
    if (navigation.isFocused()) selectToday();
  });
  useEffect(
    () => navigation.getParent()?.addListener('tabPress' as never, () => handleTabPress()),
    [navigation],
  );

  return { today, day: chosenDay ?? today, selectDay, selectToday };
}
