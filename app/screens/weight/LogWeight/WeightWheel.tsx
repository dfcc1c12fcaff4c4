import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { NumericPicker } from '@/app/ui/pickers';
import { getWheelRange } from './wheelRange';

interface WeightWheelProps {
  /** Initial value, in the user's unit. */
  displayWeight: number;
  isMetric: boolean;
  onSelected: (weight: number) => void;
}

/** The range is calculated once, so that it doesn't change while the user scrolls. */
export function WeightWheel({ displayWeight, isMetric, onSelected }: WeightWheelProps) {
  const { t } = useTranslation();
  const [range] = useState(() => getWheelRange(displayWeight, isMetric));

  return (
    <NumericPicker
      accessibilityLabel={t('weight')}
      {...range}
      isFractional
      initialValue={displayWeight}
      description={WeightUtils.getUnit(t, isMetric)}
      onSelected={onSelected}
    />
  );
}
