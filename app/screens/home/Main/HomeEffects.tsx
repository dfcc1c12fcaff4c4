import { useNotifications } from '../reminders/useNotifications';
import { useHomeAnalytics } from './useHomeAnalytics';
import { useWidget } from './useWidget';

interface HomeEffectsProps {
  selectedDate: string;
  today: string;
}

/** Separate component, so that updates of these effects don't re-render the screen. */
export function HomeEffects({ selectedDate, today }: HomeEffectsProps) {
  useNotifications();
  useHomeAnalytics();
  useWidget(selectedDate, today);
  return null;
}
