import { Pressable, StyleSheet, Text, View } from 'react-native';
import { MealDietaryTagStatus } from '@/app/state/meals/types';
import { HitArea } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface DietaryTagProps {
  title: string;
  status: MealDietaryTagStatus;
  onPress?: () => void;
}

const ICON_SIZE = 16;
const HIT_SLOP = { top: 8, bottom: 8 };

const styles = StyleSheet.create({
  chip: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingStart: 6,
    paddingEnd: 10,
    borderRadius: 14,
  },
  title: { ...Typography.Caption11CapsSemibold, flexShrink: 1 },
});

function useLook(status: MealDietaryTagStatus) {
  const { C5, C11, C56, C57, C58, C59 } = useTheme();
  return {
    [MealDietaryTagStatus.verified]: {
      Icon: Icons.px16.CheckmarkCircle,
      color: C57,
      backgroundColor: C56,
    },
    [MealDietaryTagStatus.attention]: {
      Icon: Icons.px20.ExclamationmarkCircleFill,
      color: C59,
      backgroundColor: C58,
    },
    [MealDietaryTagStatus.notChecked]: {
      Icon: Icons.px16.InfoFill,
      color: C5,
      backgroundColor: C11,
    },
  }[status];
}

/** One thing that the food is, or isn't, to the person. */
export function DietaryTag({ title, status, onPress }: DietaryTagProps) {
  const { Icon, color, backgroundColor } = useLook(status);
  const content = (
    <>
      <Icon width={ICON_SIZE} height={ICON_SIZE} fill={color} />
      <Text style={[styles.title, { color }]}>{title}</Text>
    </>
  );

  if (!onPress) return <View style={[styles.chip, { backgroundColor }]}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={[styles.chip, { backgroundColor }]}
    >
      <HitArea hitSlop={HIT_SLOP} />
      {content}
    </Pressable>
  );
}
