import { useTranslation } from 'react-i18next';
import { MealDisplayMode } from '@/app/state/meals/types';
import { UnitSelector, MacroInput } from '@/app/ui/fields';
import { type ManualForm } from './useManualForm';

const isInBounds = (text: string) => Number(text) < 10_000;

type AmountFieldProps = Pick<ManualForm, 'isMetric' | 'mode' | 'setDisplayMode' | 'getFieldProps'>;

export function AmountField({ isMetric, mode, setDisplayMode, getFieldProps }: AmountFieldProps) {
  const { t } = useTranslation();
  const label = t('mealEdit.amountEaten');
  const unit = t(isMetric ? 'mealEdit.metricGram' : 'mealEdit.imperialGram');

  return (
    <MacroInput
      {...getFieldProps('amount')}
      accessibilityLabel={label}
      postfix={mode === MealDisplayMode.amount ? unit : undefined}
      validate={isInBounds}
    >
      <UnitSelector
        accessibilityLabel={label}
        titles={{
          [MealDisplayMode.amount]: t(isMetric ? 'mealEdit.grams' : 'mealEdit.ounces'),
          [MealDisplayMode.serving]: t('mealEdit.serving'),
        }}
        selected={mode}
        onSelect={setDisplayMode}
      />
    </MacroInput>
  );
}
