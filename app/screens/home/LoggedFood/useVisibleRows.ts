import { startTransition, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Rows are added and removed in groups, so that scrolling rarely causes a render. */
const GROUP_SIZE = 4;
/** Rows that are rendered beyond each edge of the window. */
const OVERSCAN = 4;

/** Returns the rows to render in a list that is part of a longer scroll view. */
export function useVisibleRows(scrollOffset: SharedValue<number>, rowHeight: number) {
  const { height } = useWindowDimensions();
  const groupHeight = GROUP_SIZE * rowHeight;
  // Assumes that the list is below the window until it is laid out.
  const listY = useSharedValue(height);
  const [topGroup, setTopGroup] = useState(() => Math.floor(-height / groupHeight));

  // Not urgent: until the new rows are rendered, the overscan rows are visible.
  const updateTopGroup = (group: number) => startTransition(() => setTopGroup(group));

  useAnimatedReaction(
    () => Math.floor((scrollOffset.get() - listY.get()) / groupHeight),
    (group, previousGroup) => {
      if (group !== previousGroup) scheduleOnRN(updateTopGroup, group);
    },
  );

  const topRow = topGroup * GROUP_SIZE;
  return {
    start: Math.max(0, topRow - OVERSCAN),
    end: Math.max(0, topRow + GROUP_SIZE + Math.ceil(height / rowHeight) + OVERSCAN),
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => listY.set(nativeEvent.layout.y),
  };
}
