import { Linking } from 'react-native';
import { consumeRestartFlag } from './restart';

/** The deep link that launched the app, if any. */
export const getLaunchUrl = async (): Promise<string | null> =>
  consumeRestartFlag() ? null : Linking.getInitialURL();
