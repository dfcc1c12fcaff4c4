import * as SplashScreen from 'expo-splash-screen';

/**
 * Keeps the splash screen visible until `hideSplashScreen`. Call this while the app's code loads.
 */
export const keepSplashScreen = () => void SplashScreen.preventAutoHideAsync();

export const hideSplashScreen = () => SplashScreen.hide();
