import { type Colors, Typography } from '@/app/ui/theme';

export const getCardStyles = (colors: Colors) => ({
  card: { borderRadius: 28, backgroundColor: colors.card, overflow: 'hidden' as const },
  title: { ...Typography.Title20Semibold, color: colors.text, flexShrink: 1 },
});
