import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { ConnectCard } from './ConnectCard';
import { HealthCards, type HealthCardsProps } from './HealthCards';

/** The day's movement, once the phone's health store is connected. */
export function HealthSlide(props: HealthCardsProps) {
  const { healthEnabled } = useAppSelector(Selectors.UserProperties.getState);
  return healthEnabled ? <HealthCards {...props} /> : <ConnectCard />;
}
