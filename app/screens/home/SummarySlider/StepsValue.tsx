import { useState } from 'react';
import { type LayoutChangeEvent, Text, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography } from '@/app/ui/theme';
import { useHealthSlideStyles } from './HealthSlide.styles';

/** Formats of the goal, from the longest to the shortest. */
const GOAL_FORMS = [
  { style: Typography.Callout16Bold, write: (goal: string) => `\u00A0/ ${goal}` },
  { style: Typography.Subheadline15Semibold, write: (goal: string) => `\u00A0/ ${goal}` },
  {
    style: Typography.Subheadline15Semibold,
    write: (goal: string) => `\u00A0/${goal.replace(/\D/g, '')}`,
  },
];

const getWidth = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

interface StepsValueProps {
  value: number;
  /** Must not change while the component is mounted. */
  goal: number;
}

/** Steps and their goal, in the longest format that fits. */
export function StepsValue({ value, goal }: StepsValueProps) {
  const styles = useHealthSlideStyles();
  const [roomWidth, setRoomWidth] = useState(0);
  const [valueWidth, setValueWidth] = useState(0);
  const [goalWidths, setGoalWidths] = useState<number[]>([]);

  const fitting = GOAL_FORMS.findIndex((_, index) => {
    const goalWidth = goalWidths[index];
    return !goalWidth || !roomWidth || valueWidth + goalWidth <= roomWidth;
  });
  const shown = fitting < 0 ? GOAL_FORMS.length - 1 : fitting;
  const form = GOAL_FORMS[shown];
  // Sets the text direction, which can't be detected without letters.
  const startMark = useIsRightToLeft() && '\u200F';

  return (
    <View onLayout={event => setRoomWidth(getWidth(event))} style={styles.steps}>
      <Text
        numberOfLines={1}
        onLayout={event => setValueWidth(getWidth(event))}
        style={styles.stepsValue}
      >
        {numberToStringWithSpaces(value)}
      </Text>
      <Text
        key={shown}
        numberOfLines={1}
        onLayout={event => {
          const width = getWidth(event);
          setGoalWidths(widths => Object.assign([...widths], { [shown]: width }));
        }}
        style={[styles.stepsGoal, form?.style, shown > 0 && styles.lifted]}
      >
        {startMark}
        {form?.write(numberToStringWithSpaces(goal))}
      </Text>
    </View>
  );
}
