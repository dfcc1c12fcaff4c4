import Constants from 'expo-constants';

const bundler = Constants.expoConfig?.hostUri;

/** Where the local back end answers while the app is developed: beside the bundler; else nothing. */
export const SERVER_ORIGIN = bundler ? `http://${bundler}` : '';
