import { ToggleButton } from '@/app/ui/selection';
import { Typography, useTheme } from '@/app/ui/theme';

export function AnswerButton<Item>(props: Parameters<typeof ToggleButton<Item>>[0]) {
  const colors = useTheme();

  return (
    <ToggleButton
      backgroundColor={[colors.card, colors.dark]}
      emojiStyle={Typography.Title20Semibold}
      {...props}
    />
  );
}
