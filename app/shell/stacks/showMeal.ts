import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { presentations } from './presentations';

/** A recognised meal gets a screen of its own, which to the person is still the same one. */
export const showMeal = ({
  route,
}: {
  route: { params?: object };
}): NativeStackNavigationOptions =>
  route.params && 'fromAnalyze' in route.params && route.params.fromAnalyze
    ? presentations.fade
    : {};
