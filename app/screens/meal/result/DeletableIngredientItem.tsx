import { useTranslation } from 'react-i18next';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { type IngredientValues } from './getIngredientValues';
import { IngredientRow } from './IngredientRow';
import { useAmountText } from './useAmountText';

interface DeletableIngredientItemProps extends IngredientValues {
  /** Deleted ingredients stay visible and can be restored until the meal is saved. */
  isDeleted: boolean;
  onPress: () => void;
  onDelete: () => void;
  onRevert: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Ingredient in the sheet layout, with a delete button. */
export function DeletableIngredientItem({
  amount,
  units,
  onDelete,
  onRevert,
  ...row
}: DeletableIngredientItemProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const getAmountText = useAmountText();
  const button = row.isDeleted
    ? { Icon: Icons.px24.ArrowUturnBackwardMedium, label: t('accessibility.revertLabel') }
    : { Icon: Icons.px24.Minus, label: t('accessibility.deleteLabel') };

  return (
    <IngredientRow
      {...row}
      inset={16}
      paddingEnd={64}
      amountText={amount === undefined ? undefined : getAmountText(amount, units)}
      carbsColor={colors.carbs}
      button={{ ...button, onPress: row.isDeleted ? onRevert : onDelete }}
    />
  );
}
