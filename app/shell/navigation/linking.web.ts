import { type LinkingOptions } from '@react-navigation/native';
import { type RouteParams } from '@/app/ui/navigation/routeParams';

/** Enables the browser's back button. The URL never changes. */
export const linking: LinkingOptions<RouteParams> = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => location.pathname,
};
