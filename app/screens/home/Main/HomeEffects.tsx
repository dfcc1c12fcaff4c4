import { useNotifications } from '../reminders/useNotifications';
import { useHomeAnalytics } from './useHomeAnalytics';
import { useWidget } from './useWidget';

interface HomeEffectsProps {
  selectedDate: string;
  today: string;
}

/**
 * Runs the side effects of the home screen in their own component, so that their updates don't
 * re-render the screen.
 */
export function HomeEffects({ selectedDate, today }: HomeEffectsProps) {
  useNotifications();
  useHomeAnalytics();
  useWidget(selectedDate, today);
  return null;
}
