import { Pressable, StyleSheet, Text } from 'react-native';
import { HitArea } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface CalendarTextButtonProps {
  date: string;
  /** Without it, the date is shown as plain text. */
  onPress?: () => void;
}

export function CalendarTextButton({ date, onPress }: CalendarTextButtonProps) {
  const colors = useTheme();

  if (!onPress) return <Text style={[styles.date, { color: colors.textSecondary }]}>{date}</Text>;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={date}
      hitSlop={16}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <HitArea hitSlop={16} />
      <Icons.px16.Calendar fill={colors.textHighlight} />
      <Text style={[styles.date, { color: colors.textHighlight }]}>{date}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  pressed: { opacity: 0.8 },
  date: Typography.Subheadline15Semibold,
});
