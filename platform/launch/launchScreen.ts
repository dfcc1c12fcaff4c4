import * as SplashScreen from 'expo-splash-screen';

/** Keeps the launch screen up until it is hidden; called while the app's code is loaded. */
export const keepSplashScreen = () => void SplashScreen.preventAutoHideAsync();

export const hideSplashScreen = () => SplashScreen.hide();
