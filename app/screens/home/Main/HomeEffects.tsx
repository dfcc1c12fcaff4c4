import { useNotifications } from '../reminders/useNotifications';
import { useHomeAnalytics } from './useHomeAnalytics';
import { useWidget } from './useWidget';

interface HomeEffectsProps {
  selectedDate: string;
  today: string;
}

/** What goes on behind the screen. Apart, so that a change in it draws nothing anew. */
export function HomeEffects({ selectedDate, today }: HomeEffectsProps) {
  useNotifications();
  useHomeAnalytics();
  useWidget(selectedDate, today);
  return null;
}
