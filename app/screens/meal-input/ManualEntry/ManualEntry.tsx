import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { CloseButton } from '@/app/ui/buttons';
import { FormFrame, SubmitButton, TitleInput, useRefusal } from '@/app/ui/fields';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { leaveKeyboard } from '../leaveKeyboard';
import { useEntryNavigation } from '../useEntryNavigation';
import { AmountField } from './AmountField';
import { useManualEntryStyles } from './ManualEntry.styles';
import { NutritionFields } from './NutritionFields';
import { type KeptForm, useManualForm } from './useManualForm';

/** What the entry's mode picker takes below this layout. */
const BELOW = 100;

interface ManualEntryProps extends KeptForm {
  selectedDate?: string;
}

/** A meal whose figures the person knows. */
export function ManualEntry({ selectedDate, ...kept }: ManualEntryProps) {
  const { t } = useTranslation();
  const styles = useManualEntryStyles();
  const { closeForm, openMeal } = useEntryNavigation();
  const refuse = useRefusal();
  const form = useManualForm(kept, selectedDate);
  const { isMetric, mode, countBy, getFieldProps } = form;

  async function goOn() {
    if (form.hasError()) return refuse();
    const meal = form.toMeal();
    await leaveKeyboard();
    openMeal({ mode: MealScreenMode.manual, meal });
  }

  return (
    <View style={styles.layout}>
      <FormFrame
        paddingTop={52}
        below={BELOW}
        button={
          <SubmitButton
            title={t('continue')}
            disabled={!form.isComplete}
            onPress={() => void goOn()}
          />
        }
      >
        <TitleInput
          value={form.name}
          onChangeText={form.setName}
          placeholder={t('mealEdit.enterWhatYouAte')}
          onNext={() => form.focus('amount')}
          style={styles.name}
        />
        <Text style={styles.label}>{t('mealEdit.amountEaten')}</Text>
        <AmountField
          isMetric={isMetric}
          mode={mode}
          countBy={countBy}
          getFieldProps={getFieldProps}
        />
        <NutritionFields getFieldProps={getFieldProps} />
      </FormFrame>
      <CloseButton onPress={() => void closeForm()} />
    </View>
  );
}
