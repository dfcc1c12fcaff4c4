import { type ThemePalette, Typography } from '@/app/ui/theme';

/** The look that the cards of the result share. */
export const getCardStyles = ({ C2, C3 }: ThemePalette) => ({
  card: { borderRadius: 28, backgroundColor: C2, overflow: 'hidden' as const },
  title: { ...Typography.Title20Semibold, color: C3, flexShrink: 1 },
});
