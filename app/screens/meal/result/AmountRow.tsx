import { useTranslation } from 'react-i18next';
import { Pressable, TextInput, View } from 'react-native';
import { MealUnits } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { FitText } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { isInServings } from '../amount/mealAmount';
import { type useMealAmountInput } from '../amount/useMealAmountInput';
import { useAmountRowStyles } from './AmountRow.styles';
import { useCurrentMeal } from './useCurrentMeal';

interface AmountRowProps {
  input: ReturnType<typeof useMealAmountInput>;
  onDisplayModePress: () => void;
}

const MAX_LENGTH = 7;

function useUnitLabel() {
  const { t } = useTranslation();
  const meal = useCurrentMeal();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);

  if (isInServings(meal)) return t('servings');
  if (meal.units === MealUnits.g) return t(isMetric ? 'grams' : 'mealEdit.imperialGram');
  return t(isMetric ? 'mealEdit.milliliters' : 'mealEdit.imperialMl');
}

/** Input for the amount, with a button that switches between weight and servings. */
export function AmountRow({ input, onDisplayModePress }: AmountRowProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { inputRef, value, isInvalid, isFocused } = input;
  const styles = useAmountRowStyles({ isInvalid });
  const unitLabel = useUnitLabel();
  const isSwitchDisabled = isInvalid || isFocused;

  return (
    <View style={styles.row}>
      <Pressable accessible={false} tabIndex={-1} onPress={input.onFieldPress} style={styles.field}>
        <TextInput
          ref={inputRef}
          accessibilityLabel={joinLabel(t('meal.amount'), unitLabel)}
          value={value}
          onChangeText={input.onChangeText}
          onFocus={input.onFocus}
          onBlur={input.onBlur}
          keyboardType="decimal-pad"
          maxLength={MAX_LENGTH}
          autoCorrect={false}
          autoCapitalize="none"
          spellCheck={false}
          style={styles.input}
        />
      </Pressable>
      <PressableScale
        accessibilityLabel={unitLabel}
        disabled={isSwitchDisabled}
        onPress={onDisplayModePress}
        style={[styles.switch, isSwitchDisabled && styles.dimmed]}
        containerStyle={styles.switchContainer}
      >
        <FitText style={styles.unit}>{unitLabel}</FitText>
        <View style={styles.arrows}>
          <Icons.px24.Arrows fill={colors.text} />
        </View>
      </PressableScale>
    </View>
  );
}
