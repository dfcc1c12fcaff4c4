import { ToggleButton } from '@/app/ui/selection';
import { Typography, useTheme } from '@/app/ui/theme';

/** An answer on the coloured ground of a flow. */
export function AnswerButton<Item>(props: Parameters<typeof ToggleButton<Item>>[0]) {
  const { C2, C13 } = useTheme();

  return (
    <ToggleButton backgroundColor={[C2, C13]} emojiStyle={Typography.Title20Semibold} {...props} />
  );
}
