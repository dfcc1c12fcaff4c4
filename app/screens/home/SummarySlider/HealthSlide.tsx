import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useIsHealthStoreSupported } from '@/app/screens/wellness';
import { ConnectCard } from './ConnectCard';
import { HealthCards, type HealthCardsProps } from './HealthCards';

/** Steps and activity, or a card for connecting a health store if the platform has one. */
export function HealthSlide(props: HealthCardsProps) {
  const { healthEnabled } = useAppSelector(Selectors.UserProperties.getState);
  const isSupported = useIsHealthStoreSupported();
  return healthEnabled || !isSupported ? <HealthCards {...props} /> : <ConnectCard />;
}
