import { StyleSheet } from 'react-native';
import { TEXT_START } from '@/platform/device/textStart';
import { type RowLayout } from '@/app/ui/swipeRow';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';
import { useIsLargeText, useFontScale } from '@/app/ui/text';

/** Favourites use `standard`, the logged meals on the home screen `summary`. */
export enum DishItemButtonVariant {
  standard = 'standard',
  summary = 'summary',
}

const PHOTO_SIZE = 56;

type FixedRowLayout = RowLayout & { height: number };

/** Heights that always fit the photo. */
const ROW_LAYOUTS: Record<DishItemButtonVariant, FixedRowLayout> = {
  [DishItemButtonVariant.standard]: {
    height: 24 + PHOTO_SIZE + 24,
    deleteButtonSize: 48,
    maxDeleteAreaWidth: 292,
    deleteAreaEnd: 32,
  },
  [DishItemButtonVariant.summary]: {
    height: 20 + PHOTO_SIZE + 20,
    deleteButtonSize: 56,
    maxDeleteAreaWidth: 316,
    deleteAreaEnd: 20,
  },
};

/** Height of a row's text at the default font size. */
const TEXT_HEIGHT = 64;

/** Heights are fixed and grow with the font size. With large text, logged meals fit their names. */
export function useRowLayout(variant: DishItemButtonVariant): RowLayout {
  const variantLayout = ROW_LAYOUTS[variant];
  const textHeight = TEXT_HEIGHT * Math.max(useFontScale(), 1);
  const height = Math.ceil(variantLayout.height + textHeight - TEXT_HEIGHT);
  const isWrapped = useIsLargeText() && variant === DishItemButtonVariant.summary;
  return { ...variantLayout, height: isWrapped ? 'auto' : height };
}

export function useDishItemButtonStyles(variant: DishItemButtonVariant) {
  const colors = useTheme();
  const isSummary = variant === DishItemButtonVariant.summary;
  const isWideLayout = useIsWideLayout();
  const isLargeText = useIsLargeText();

  return StyleSheet.create({
    content: { backgroundColor: colors.card },
    pressable: {
      flex: 1,
      flexDirection: 'row',
      alignItems: isSummary ? 'center' : 'flex-start',
      gap: 16,
      paddingTop: isSummary ? 0 : 24,
      paddingStart: isSummary ? 24 : 16,
      paddingEnd: isSummary && isWideLayout ? 24 : 16,
    },
    photoFrame: {
      width: PHOTO_SIZE,
      height: PHOTO_SIZE,
      borderRadius: isSummary ? PHOTO_SIZE / 2 : 12,
      borderWidth: isSummary ? 0 : 1,
      borderColor: withAlpha(colors.glass, 0.12),
      overflow: 'hidden',
    },
    photo: { width: PHOTO_SIZE, height: PHOTO_SIZE },
    texts: { flex: 1, gap: 6, paddingVertical: isSummary && isLargeText ? 20 : 0 },
    name: {
      ...(isSummary
        ? { ...Typography.Body17Semibold, color: colors.textStrong }
        : { ...Typography.Subheadline15Regular, color: colors.textSecondary }),
      textAlign: TEXT_START,
    },
    topLine: { flexDirection: 'row', justifyContent: 'space-between' },
    calories: { ...Typography.Title20Semibold, color: colors.text },
    caloriesNumber: Typography.Rounded20Semibold,
    time: { ...Typography.Rounded13Medium, color: colors.textSecondary },
    macros: {
      flexDirection: 'row',
      flexWrap: isLargeText ? 'wrap' : 'nowrap',
      alignItems: 'center',
      columnGap: isWideLayout ? 8 : 4,
    },
    macro: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    macroText: {
      ...(isWideLayout ? Typography.Footnote13Semibold : Typography.Caption12Medium),
      color: colors.textSecondary,
    },
    divider: {
      position: 'absolute',
      bottom: 0,
      start: 88,
      end: 0,
      height: StyleSheet.hairlineWidth,
      backgroundColor: colors.fill,
    },
  });
}
