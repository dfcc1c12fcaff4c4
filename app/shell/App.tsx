import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useTranslation } from 'react-i18next';
import { Provider } from 'react-redux';
import { useDirectionProps } from '@/platform/device/direction';
import { installKeyboardActivation } from '@/platform/device/installKeyboardActivation';
import { installRoundedFocusRing } from '@/platform/device/installRoundedFocusRing';
import { installRovingTabIndex } from '@/platform/device/installRovingTabIndex';
import { hideSplashScreen, keepSplashScreen } from '@/platform/launch/launchScreen';
import { store } from '@/app/state/store';
import { runAfterStartup } from '@/app/state/runAfterStartup';
import { emitNavState } from '@/app/ui/navigation/navState';
import { AlertHost } from '@/app/ui/alerts/AlertHost';
import { ActionMenuHost } from '@/app/ui/menus/ActionMenuHost';
import { OverlayHost } from '@/app/ui/overlay';
import { AppThemeProvider } from '@/app/ui/theme';
import { ToastProvider } from '@/app/ui/toasts';
import { restartOnTimeZoneChange } from './restartOnTimeZoneChange';
import { DeepLinkQueue } from './links/DeepLinkQueue';
import { NavigationContainer } from './navigation/NavigationContainer';
import { installTestHooks } from './installTestHooks';
import { restoreDrafts } from './restoreDrafts';
import { preloadScreens } from './stacks/lazyAppScreen';
import { RootStack } from './stacks/RootStack';
import { PersistenceGate } from './storage/PersistenceGate';
import { useRestoredStore } from './useRestoredStore';

const styles = StyleSheet.create({ fill: { flex: 1 } });

keepSplashScreen();
installKeyboardActivation();
installRovingTabIndex();
installRoundedFocusRing();

function handleReady() {
  // Wait until the browser history contains the initial route.
  queueMicrotask(() => restoreDrafts(DeepLinkQueue.setNavReady));
}

function LayoutDirection({ children }: { children: ReactNode }) {
  const directionProps = useDirectionProps(useTranslation().i18n.dir() === 'rtl');
  return (
    <View {...directionProps} style={styles.fill}>
      {children}
    </View>
  );
}

export function App() {
  const persistor = useRestoredStore();
  // The splash screen is still visible.
  if (!persistor) return null;

  return (
    <Provider store={store}>
      <LayoutDirection>
        <SafeAreaProvider>
          <AppThemeProvider>
            <KeyboardProvider>
              <NavigationContainer onReady={handleReady} onStateChange={emitNavState}>
                <GestureHandlerRootView onLayout={hideSplashScreen} style={styles.fill}>
                  <OverlayHost>
                    <ActionMenuHost>
                      <ToastProvider>
                        <PersistenceGate persistor={persistor}>
                          <RootStack />
                        </PersistenceGate>
                        <AlertHost />
                      </ToastProvider>
                    </ActionMenuHost>
                  </OverlayHost>
                </GestureHandlerRootView>
              </NavigationContainer>
            </KeyboardProvider>
          </AppThemeProvider>
        </SafeAreaProvider>
      </LayoutDirection>
    </Provider>
  );
}

DeepLinkQueue.initDeepLinkQueue();
void DeepLinkQueue.primeInitialUrl();
restartOnTimeZoneChange();
runAfterStartup(() => void preloadScreens());
installTestHooks();
