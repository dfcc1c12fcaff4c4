import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { NumericPicker } from '@/app/ui/pickers';
import { getWheelRange } from './wheelRange';

interface WeightWheelProps {
  /** What it opens at, in the person's unit. */
  displayWeight: number;
  isMetric: boolean;
  onSelected: (weight: number) => void;
}

/** Its ends stay as they were when it was opened. */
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
