import { type LinkingOptions } from '@react-navigation/native';
import { type RouteParams } from '@/app/ui/navigation/routeParams';

/**
 * Lets the browser's back button go back. The address stays the same: the app's links go through
 * its own queue.
 */
export const linking: LinkingOptions<RouteParams> = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => location.pathname,
};
