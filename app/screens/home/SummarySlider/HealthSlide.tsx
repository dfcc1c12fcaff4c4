import { healthStore } from '@/platform/health/healthStore';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { ConnectCard } from './ConnectCard';
import { HealthCards, type HealthCardsProps } from './HealthCards';

/** Steps and activity, or a card for connecting a health store if the platform has one. */
export function HealthSlide(props: HealthCardsProps) {
  const { healthEnabled } = useAppSelector(Selectors.UserProperties.getState);
  return healthEnabled || !healthStore.isSupported ? <HealthCards {...props} /> : <ConnectCard />;
}
