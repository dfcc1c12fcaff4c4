import Constants from 'expo-constants';

const LOCAL_SERVER_PORT = 4173;

const developersMachine = Constants.expoConfig?.hostUri?.split(':')[0];

/** Where the local back end answers while the app is developed; empty in a released app. */
export const SERVER_ORIGIN = developersMachine
  ? `http://${developersMachine}:${LOCAL_SERVER_PORT}`
  : '';
