import { useTranslation } from 'react-i18next';
import { MealDisplayMode } from '@/app/state/meals/types';
import { UnitSelector, MacroInput } from '@/app/ui/fields';
import { type ManualForm } from './useManualForm';

const isInBounds = (text: string) => Number(text) < 10_000;

type AmountFieldProps = Pick<
  ManualForm,
  'isMetric' | 'displayMode' | 'setDisplayMode' | 'getFieldProps'
>;

export function AmountField({
  isMetric,
  displayMode,
  setDisplayMode,
  getFieldProps,
}: AmountFieldProps) {
  const { t } = useTranslation();
  const label = t('mealEdit.amountEaten');
  const unit = t(isMetric ? 'mealEdit.metricGram' : 'mealEdit.imperialGram');

  return (
    <MacroInput
      {...getFieldProps('amount')}
      accessibilityLabel={label}
      postfix={displayMode === MealDisplayMode.amount ? unit : undefined}
      validate={isInBounds}
    >
      <UnitSelector
        accessibilityLabel={label}
        titles={{
          [MealDisplayMode.amount]: t(isMetric ? 'mealEdit.grams' : 'mealEdit.ounces'),
          [MealDisplayMode.serving]: t('mealEdit.serving'),
        }}
        selected={displayMode}
        onSelect={setDisplayMode}
      />
    </MacroInput>
  );
}
