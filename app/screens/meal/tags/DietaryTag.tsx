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
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingStart: 6,
    paddingEnd: 10,
    paddingVertical: 4,
    borderRadius: 14,
  },
  title: { ...Typography.Caption11CapsSemibold, flexShrink: 1 },
});

function useStatusStyle(status: MealDietaryTagStatus) {
  const colors = useTheme();
  return {
    [MealDietaryTagStatus.verified]: {
      Icon: Icons.px16.CheckmarkCircle,
      color: colors.textTag,
      backgroundColor: colors.tag,
    },
    [MealDietaryTagStatus.attention]: {
      Icon: Icons.px20.ExclamationmarkCircleFill,
      color: colors.textHighlight,
      backgroundColor: colors.tagWarning,
    },
    [MealDietaryTagStatus.notChecked]: {
      Icon: Icons.px16.InfoFill,
      color: colors.textSecondary,
      backgroundColor: colors.border,
    },
  }[status];
}

export function DietaryTag({ title, status, onPress }: DietaryTagProps) {
  const { Icon, color, backgroundColor } = useStatusStyle(status);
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
