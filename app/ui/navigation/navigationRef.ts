import { createNavigationContainerRef } from '@react-navigation/native';
import { type RouteParams } from './routeParams';

/** Navigation for code outside of React. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
