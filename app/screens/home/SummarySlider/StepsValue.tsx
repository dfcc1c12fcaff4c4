/*
 * Shows the step count with its goal beside it and shortens the goal when the row is too narrow.
 * The layout callbacks report the widths of the row, the count and the current goal format, and
 * each report leads to a render that picks a format again. The formats are measured one at a time
 * by rendering them, so a narrow row settles after a few passes.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, Text, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography } from '@/app/ui/theme';
import { useHealthSlideStyles } from './HealthSlide.styles';

/** Formats of the goal, from the longest to the shortest. */
const GOAL_FORMATS = [
  { style: Typography.Callout16Bold, format: (goal: string) => `\u00A0/ ${goal}` },
  { style: Typography.Subheadline15Semibold, format: (goal: string) => `\u00A0/ ${goal}` },
  {
    style: Typography.Subheadline15Semibold,
    // Drops the digit separators as a last resort to save width, so "10 000" becomes "/10000"
    // after the space.
    format: (goal: string) => `\u00A0/${goal.replace(/\D/g, '')}`,
  },
];

const getWidth = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

interface StepsValueProps {
  value: number;
  /** Must not change while the component is mounted: its widths are measured only once. */
  goal: number;
}

/** Steps and their goal, in the longest format that fits. */
export function StepsValue({ value, goal }: StepsValueProps) {
  const styles = useHealthSlideStyles();
  const [availableWidth, setAvailableWidth] = useState(0);
  const [valueWidth, setValueWidth] = useState(0);
  // Indexed like GOAL_FORMATS, with a gap for each format that hasn't been rendered yet.
  const [goalWidths, setGoalWidths] = useState<number[]>([]);

  // Finds the first format that fits or isn't measured yet; the latter has to be rendered to learn
  // its width. With 100 available and a count of 60, a first format of 50 needs 110, so the second
  // is tried, and at 38 it fits with 98. Known widths are kept, so a shorter count can bring back
  // a longer format.
  const fittingIndex = GOAL_FORMATS.findIndex((_, index) => {
    const goalWidth = goalWidths[index];
    return !goalWidth || !availableWidth || valueWidth + goalWidth <= availableWidth;
  });
  // Even the shortest format can be too wide. It is used anyway, and the row clips what doesn't
  // fit.
  const formatIndex = fittingIndex < 0 ? GOAL_FORMATS.length - 1 : fittingIndex;
  const goalFormat = GOAL_FORMATS[formatIndex];
  // Sets the text direction, which can't be detected without letters.
  const directionMark = useIsRightToLeft() && '\u200F';

  // The key remounts the goal's text for each format, so its layout is reported anew and stored
  // under the right index. Neither text may shrink, or the measured widths would not be the full
  // ones.
  return (
    <View onLayout={event => setAvailableWidth(getWidth(event))} style={styles.steps}>
      <Text
        numberOfLines={1}
        onLayout={event => setValueWidth(getWidth(event))}
        style={styles.stepsValue}
      >
        {numberToStringWithSpaces(value)}
      </Text>
      <Text
        key={formatIndex}
        numberOfLines={1}
        onLayout={event => {
          // Read before the state update, because React may run the updater function later. The
          // updater copies the array and replaces one entry, which keeps the other widths.
          const width = getWidth(event);
          setGoalWidths(widths => Object.assign([...widths], { [formatIndex]: width }));
        }}
        style={[styles.stepsGoal, goalFormat?.style, formatIndex > 0 && styles.smallStepsGoal]}
      >
        {directionMark}
        {goalFormat?.format(numberToStringWithSpaces(goal))}
      </Text>
    </View>
  );
}
