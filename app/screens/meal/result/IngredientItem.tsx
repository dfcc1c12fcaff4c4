import { useTranslation } from 'react-i18next';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { type IngredientValues } from './getIngredientValues';
import { IngredientRow } from './IngredientRow';
import { useAmountText } from './useAmountText';

interface IngredientItemProps extends IngredientValues {
  index: number;
  onPress?: (index: number) => void;
  onRevert?: (index: number) => void;
  isDeleted: boolean;
  /** For seasoning without a measured amount. */
  isToTaste?: boolean;
  isSeparatorHidden?: boolean;
  isEditButtonHidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Ingredient in a card. In the card layout, its editor can delete it. */
export function IngredientItem({
  index,
  amount,
  units,
  onPress,
  onRevert,
  isToTaste = false,
  isEditButtonHidden = false,
  ...row
}: IngredientItemProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const getAmountText = useAmountText();
  const measuredAmount = amount ? getAmountText(amount, units) : undefined;
  const button = row.isDeleted
    ? {
        Icon: Icons.px24.ArrowUturnBackwardMedium,
        label: t('accessibility.revertLabel'),
        onPress: () => onRevert?.(index),
      }
    : // Only an icon: the whole row opens the ingredient.
      { Icon: Icons.px24.Edit };

  return (
    <IngredientRow
      {...row}
      inset={24}
      paddingEnd={isEditButtonHidden ? 24 : 88}
      amountText={isToTaste ? t('mealPlan.toTaste') : measuredAmount}
      carbsColor={colors.brand}
      onPress={onPress && (() => onPress(index))}
      button={isEditButtonHidden ? undefined : button}
    />
  );
}
