import { Linking } from 'react-native';
import { takeRestartMark } from './restart';

/** The link that started the app, if one did. */
export const getLaunchUrl = async (): Promise<string | null> =>
  takeRestartMark() ? null : Linking.getInitialURL();
