import { createNavigationContainerRef } from '@react-navigation/native';
import { type RouteParams } from './routeParams';

/** How code outside the screens navigates. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
