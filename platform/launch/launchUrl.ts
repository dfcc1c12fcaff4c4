import { Linking } from 'react-native';
import { consumeRestartFlag } from './restart';

/** The link that started the app, if one did. */
export const getLaunchUrl = async (): Promise<string | null> =>
  consumeRestartFlag() ? null : Linking.getInitialURL();
