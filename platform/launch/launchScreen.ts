import * as SplashScreen from 'expo-splash-screen';

/** Keeps the launch screen up until it is hidden; called while the app's code is loaded. */
export const keepLaunchScreen = () => void SplashScreen.preventAutoHideAsync();

export const hideLaunchScreen = () => SplashScreen.hide();
