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
  /** Metric, like the stored answer. */
  minValue: number;
  maxValue: number;
  defaultValue: number;
  /** Exclusive limits. */
  above?: number;
  below?: number;
}

const ITEMS_ON_SHORT_SCREENS = 5;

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
  const areAnswersAtBottom = useAreAnswersAtBottom();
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

  // Stores the preselected value, in case the user doesn't move the wheel.
  const storeInitialAnswer = useEffectEvent(() => {
    if (stored !== wheel.answer) updateOnboardingData({ [dataKey]: wheel.answer });
  });
  useEffect(() => storeInitialAnswer(), []);

  return (
    <FlowPage
      isLowered={areAnswersAtBottom}
      // In the footer, the wheel is always visible before the user continues.
      footer={
        <NumericPicker
          accessibilityLabel={mode === OnboardingWheelPickerMode.number ? title : t(mode)}
          minValue={wheel.min}
          maxValue={wheel.max}
          initialValue={wheel.initial}
          isFractional={wheel.isFractional}
          description={wheel.unitKey && t(wheel.unitKey)}
          itemsVisible={height < TALL_SCREEN_HEIGHT ? ITEMS_ON_SHORT_SCREENS : undefined}
          onSelected={value => updateOnboardingData({ [dataKey]: wheel.toStored(value) })}
        />
      }
    >
      <PageHeader title={title} description={description} />
    </FlowPage>
  );
}
