import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { useDirectionProps } from '@/platform/device/direction';
import { installKeyboardActivation } from '@/platform/device/installKeyboardActivation';
import { roundFocusRing } from '@/platform/device/roundFocusRing';
import { installRovingTabIndex } from '@/platform/device/installRovingTabIndex';
import { hideSplashScreen, keepSplashScreen } from '@/platform/launch/launchScreen';
import { isRightToLeft, useSpokenLanguage } from '@/app/locales/languages';
import { store } from '@/app/state/store';
import { whenStarted } from '@/app/state/whenStarted';
import { emitNavState } from '@/app/ui/navigation/navState';
import { AlertHost } from '@/app/ui/alerts/AlertHost';
import { ActionMenuHost } from '@/app/ui/menus/ActionMenuHost';
import { OverlayHost } from '@/app/ui/overlay';
import { AppThemeProvider } from '@/app/ui/theme';
import { ToastProvider } from '@/app/ui/toasts';
import { followTimeZone } from './followTimeZone';
import { DeepLinkQueue } from './links/DeepLinkQueue';
import { NavigationContainer } from './navigation/NavigationContainer';
import { offerTestHooks } from './offerTestHooks';
import { reopenBegun } from './reopenBegun';
import { readScreens } from './stacks/later';
import { RootStack } from './stacks/RootStack';
import { StorageWatch } from './storage/StorageWatch';
import { useRestoredStore } from './useRestoredStore';

const styles = StyleSheet.create({ fill: { flex: 1 } });

keepSplashScreen();
installKeyboardActivation();
installRovingTabIndex();
roundFocusRing();

function handleReady() {
  // Only then does a browser's history know where the app has begun.
  queueMicrotask(() => reopenBegun(DeepLinkQueue.setNavReady));
}

/** Lets all layouts run as the language does. */
function Directed({ children }: { children: ReactNode }) {
  const directionProps = useDirectionProps(isRightToLeft(useSpokenLanguage()));
  return (
    <View {...directionProps} style={styles.fill}>
      {children}
    </View>
  );
}

export function App() {
  const persistor = useRestoredStore();
  // The launch screen is still up.
  if (!persistor) return null;

  return (
    <Provider store={store}>
      <Directed>
        <SafeAreaProvider>
          <AppThemeProvider>
            <KeyboardProvider>
              <NavigationContainer onReady={handleReady} onStateChange={emitNavState}>
                <GestureHandlerRootView onLayout={hideSplashScreen} style={styles.fill}>
                  <OverlayHost>
                    <ActionMenuHost>
                      <ToastProvider>
                        <StorageWatch persistor={persistor}>
                          <RootStack />
                        </StorageWatch>
                        <AlertHost />
                      </ToastProvider>
                    </ActionMenuHost>
                  </OverlayHost>
                </GestureHandlerRootView>
              </NavigationContainer>
            </KeyboardProvider>
          </AppThemeProvider>
        </SafeAreaProvider>
      </Directed>
    </Provider>
  );
}

DeepLinkQueue.initDeepLinkQueue();
void DeepLinkQueue.primeInitialUrl();
followTimeZone();
whenStarted(() => void readScreens());
offerTestHooks();
