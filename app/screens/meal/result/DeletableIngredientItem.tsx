import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IconButton, Press } from '@/app/ui/buttons';
import { withTap } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useDeletableIngredientItemStyles } from './DeletableIngredientItem.styles';
import { type IngredientValues } from './getIngredientValues';
import { IngredientTexts } from './IngredientTexts';
import { useAmountText } from './useAmountText';
import { useIngredientLabel } from './useIngredientLabel';

interface DeletableIngredientItemProps extends IngredientValues {
  /** It stays in its place until the meal is saved, and can be taken back. */
  isDeleted: boolean;
  onPress: () => void;
  onDelete: () => void;
  onRevert: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An ingredient that a press opens, and a button beside it removes or takes back. */
export function DeletableIngredientItem({
  isDeleted,
  onPress,
  onDelete,
  onRevert,
  style,
  ...values
}: DeletableIngredientItemProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useDeletableIngredientItemStyles();
  const getAmountText = useAmountText();
  const getLabel = useIngredientLabel();
  const { amount, units, ...texts } = values;
  const amountText = amount === undefined ? undefined : getAmountText(amount, units);

  return (
    <View style={[styles.row, style]}>
      <Press
        accessibilityLabel={getLabel(values, amountText)}
        disabled={isDeleted}
        withHaptic
        onPress={onPress}
        style={styles.content}
      >
        <IngredientTexts
          {...texts}
          amountText={amountText}
          carbsColor={colors.carbs}
          isDeleted={isDeleted}
        />
      </Press>
      <IconButton
        Icon={isDeleted ? Icons.px24.ArrowUturnBackwardMedium : Icons.px24.Minus}
        accessibilityLabel={t(
          isDeleted ? 'accessibility.revertLabel' : 'accessibility.deleteLabel',
        )}
        fillColor={colors.text}
        onPress={withTap(isDeleted ? onRevert : onDelete)}
        style={styles.button}
      />
      <View style={styles.separator} />
    </View>
  );
}
