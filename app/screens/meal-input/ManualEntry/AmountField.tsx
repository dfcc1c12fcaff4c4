import { useTranslation } from 'react-i18next';
import { MealDisplayMode } from '@/app/state/meals/types';
import { MacroInput, SmallToggleButton } from '@/app/ui/fields';
import { SelectionGroup } from '@/app/ui/selection';
import { useManualEntryStyles } from './ManualEntry.styles';
import { type ManualForm } from './useManualForm';

const MODES = [MealDisplayMode.amount, MealDisplayMode.serving];

const isInBounds = (text: string) => Number(text) < 10_000;

/** How much was eaten, by weight or in servings. */
export function AmountField({ form }: { form: ManualForm }) {
  const { t } = useTranslation();
  const styles = useManualEntryStyles();
  const { isMetric, mode } = form;
  const titles = {
    [MealDisplayMode.amount]: t(isMetric ? 'mealEdit.grams' : 'mealEdit.ounces'),
    [MealDisplayMode.serving]: t('mealEdit.serving'),
  };
  const unit = t(isMetric ? 'mealEdit.metricGram' : 'mealEdit.imperialGram');

  return (
    <MacroInput
      {...form.getFieldProps('amount')}
      accessibilityLabel={t('mealEdit.amountEaten')}
      postfix={mode === MealDisplayMode.amount ? unit : undefined}
      validate={isInBounds}
    >
      <SelectionGroup
        ItemComponent={SmallToggleButton<MealDisplayMode>}
        data={MODES}
        getItemData={item => ({ title: titles[item] })}
        itemsDistribution="row"
        singleSelection
        userCanUnselectItem={false}
        selectedValues={[mode]}
        onChangeSelection={([next = mode]) => form.countBy(next)}
        style={styles.chips}
      />
    </MacroInput>
  );
}
