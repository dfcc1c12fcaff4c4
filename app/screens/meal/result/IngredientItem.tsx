import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IconButton, Press } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { type IngredientValues } from './getIngredientValues';
import { useIngredientItemStyles } from './IngredientItem.styles';
import { IngredientTexts } from './IngredientTexts';
import { useAmountText } from './useAmountText';
import { useIngredientLabel } from './useIngredientLabel';

interface IngredientItemProps extends IngredientValues {
  index: number;
  /** Without it the row only tells. */
  onPress?: (index: number) => void;
  /** Takes an ingredient back that is marked for removal. */
  onRevert?: (index: number) => void;
  isDeleted: boolean;
  /** Of a seasoning nobody measures an amount. */
  isToTaste?: boolean;
  isSeparatorHidden?: boolean;
  isEditButtonHidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One ingredient of a list on a card. */
export function IngredientItem({
  index,
  onPress,
  onRevert,
  isDeleted,
  isToTaste = false,
  isSeparatorHidden = false,
  isEditButtonHidden = false,
  style,
  ...values
}: IngredientItemProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useIngredientItemStyles(isEditButtonHidden);
  const getAmountText = useAmountText();
  const getLabel = useIngredientLabel();
  const { amount, units, ...texts } = values;
  const measured = amount ? getAmountText(amount, units) : undefined;
  const amountText = isToTaste ? t('mealPlan.toTaste') : measured;
  const isInert = isDeleted || !onPress;

  const withTap = (act?: (index: number) => void) => () => {
    Haptics.tap();
    act?.(index);
  };

  return (
    <View style={[styles.row, style]}>
      <Press
        // Browsers leave out the name of what has no role.
        accessibilityRole={onPress ? 'button' : 'image'}
        accessibilityLabel={getLabel(values, amountText)}
        disabled={isInert}
        onPress={withTap(onPress)}
        style={styles.content}
      >
        <IngredientTexts
          {...texts}
          amountText={amountText}
          carbsColor={colors.brand}
          isDeleted={isDeleted}
        />
      </Press>
      {!isEditButtonHidden && (
        <IconButton
          Icon={isDeleted ? Icons.px24.ArrowUturnBackwardMedium : Icons.px24.Edit}
          accessibilityLabel={t(isDeleted ? 'accessibility.revertLabel' : 'meal.edit')}
          fillColor={colors.text}
          onPress={withTap(isDeleted ? onRevert : onPress)}
          style={styles.button}
        />
      )}
      {!isSeparatorHidden && <View style={styles.separator} />}
    </View>
  );
}
