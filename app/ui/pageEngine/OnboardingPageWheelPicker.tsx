import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { type OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { NumericPicker } from '@/app/ui/pickers';
import { FlowPage, TALL_SCREEN_HEIGHT } from './FlowPage';
import { getWheelConfig, OnboardingWheelPickerMode } from './getWheelConfig';
import { PageHeader } from './PageHeader';
import { type PageProps } from './types';
import { useAreAnswersAtBottom } from './useAreAnswersAtBottom';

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

const FEWER_ITEMS = 5;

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
  const { height } = useWindowDimensions();
  const isBottomAligned = useAreAnswersAtBottom();
  const answers: Record<string, unknown> & { units?: OnboardingUnits } = { ...onboardingData };
  const stored = answers[dataKey];
  const [wheel] = useState(() =>
    getWheelConfig({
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
    <FlowPage
      isBottomAligned={isBottomAligned}
      // Nobody goes on with a number that they haven't seen.
      footer={
        <NumericPicker
          accessibilityLabel={mode === OnboardingWheelPickerMode.number ? title : t(mode)}
          minValue={wheel.min}
          maxValue={wheel.max}
          initialValue={wheel.initial}
          isFractional={wheel.isFractional}
          description={wheel.unitKey && t(wheel.unitKey)}
          itemsVisible={height < TALL_SCREEN_HEIGHT ? FEWER_ITEMS : undefined}
          onSelected={value => updateOnboardingData({ [dataKey]: wheel.toStored(value) })}
        />
      }
    >
      <PageHeader title={title} description={description} />
    </FlowPage>
  );
}
