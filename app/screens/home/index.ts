export { useNotifications } from './reminders/useNotifications';
