import { useNavigation } from '@react-navigation/native';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';

/** For the layouts of the entry, which the entry's screen gives way to. */
export const useEntryNavigation = () =>
  useNavigation<ScreenProps<typeof NavigatorScreens.MealInputEntry>['navigation']>();
