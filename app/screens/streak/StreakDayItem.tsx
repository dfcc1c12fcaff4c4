import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { StreakDayItemVariant } from './weekAround';

const { past, currentAchieved, currentNotAchieved } = StreakDayItemVariant;

interface StreakDayItemProps {
  variant: StreakDayItemVariant;
  value: string;
}

/** A day of the week around today, ticked when it belongs to the streak. */
export function StreakDayItem({ variant, value }: StreakDayItemProps) {
  const theme = useTheme();
  const isToday = variant === currentAchieved || variant === currentNotAchieved;
  const isAchieved = variant === currentAchieved || variant === past;
  const border = { [currentAchieved]: theme.C10, [currentNotAchieved]: theme.C11 };

  return (
    <View
      style={[
        styles.tile,
        {
          backgroundColor: variant === currentAchieved ? theme.C35 : theme.C2,
          borderColor: { ...border, past: theme.C2, future: theme.C2 }[variant],
        },
      ]}
    >
      <Text
        numberOfLines={1}
        style={[styles.label, { color: isToday ? theme.C3 : theme.C5 }, !isToday && styles.pale]}
      >
        {value}
      </Text>
      {isAchieved ? <Icons.px24.CheckmarkCircleGreen /> : <Icons.px24.CheckmarkCircleDisabled />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    maxWidth: 48,
    height: 68,
    borderWidth: 1,
    borderRadius: 14,
    paddingTop: 10,
    paddingBottom: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { ...Typography.Caption10CapsSemibold, textAlign: 'center' },
  pale: { opacity: 0.8 },
});
