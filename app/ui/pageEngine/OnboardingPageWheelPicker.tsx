import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { NumericPicker } from '@/app/ui/pickers';
import { FlowPage } from './FlowPage';
import { getWheel, type OnboardingWheelPickerMode } from './getWheel';
import { PageHeader } from './PageHeader';
import { type PageProps } from './types';
import { useAreAnswersLow } from './useAreAnswersLow';

interface OnboardingPageWheelPickerProps extends PageProps {
  title: string;
  description?: string;
  mode: OnboardingWheelPickerMode;
  /** In centimetres, kilograms or the plain number, as the answer is stored. */
  minValue: number;
  maxValue: number;
  defaultValue: number;
  /** The wheel holds only what lies above or below this one. */
  above?: number;
  below?: number;
}

/** One number on a wheel. */
export function OnboardingPageWheelPicker({
  title,
  description,
  mode,
  minValue,
  maxValue,
  defaultValue,
  above,
  below,
  pageKey,
  dataKey = pageKey,
  onboardingData,
  updateOnboardingData,
}: OnboardingPageWheelPickerProps) {
  const { t } = useTranslation();
  const isLow = useAreAnswersLow();
  const answers: Record<string, unknown> & { units?: OnboardingUnits } = { ...onboardingData };
  const stored = answers[dataKey];
  const [wheel] = useState(() =>
    getWheel({
      mode,
      minValue,
      maxValue,
      above,
      below,
      units: answers.units,
      value: Number.isFinite(stored) ? Number(stored) : defaultValue,
    }),
  );

  // The answer is there from the beginning.
  const storeShown = useEffectEvent(() => {
    if (stored !== wheel.answer) updateOnboardingData({ [dataKey]: wheel.answer });
  });
  useEffect(() => storeShown(), []);

  return (
    <FlowPage isLow={isLow} contentStyle={isLow && styles.low}>
      <PageHeader title={title} description={description} />
      <View style={!isLow && styles.picker}>
        <NumericPicker
          minValue={wheel.min}
          maxValue={wheel.max}
          initialValue={wheel.initial}
          isFractional={wheel.isFractional}
          description={wheel.unitKey && t(wheel.unitKey)}
          onSelected={value => updateOnboardingData({ [dataKey]: wheel.toStored(value) })}
        />
      </View>
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  low: { justifyContent: 'space-between' },
  picker: { flexGrow: 1, justifyContent: 'center' },
});
