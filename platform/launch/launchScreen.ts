import * as SplashScreen from 'expo-splash-screen';

/** Call this while the app's code loads. */
export const keepSplashScreen = () => void SplashScreen.preventAutoHideAsync();

export const hideSplashScreen = () => SplashScreen.hide();
