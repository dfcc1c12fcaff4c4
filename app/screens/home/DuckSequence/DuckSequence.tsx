import { Image } from 'expo-image';
import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { AnalyticsMainAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isAndroid } from '@/platform/os';
import { Images } from '@/app/assets/images';
import { PressableScale } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { SequenceImage } from './SequenceImage';
import { SequencePreloader } from './SequencePreloader';
import { SEQUENCES } from './sequences';
import { useSequence } from './useSequence';

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Whether the screen is focused and the app is in the foreground. */
function useIsScreenActive() {
  const isAppActive = useSyncExternalStore(subscribe, () => AppState.currentState === 'active');
  return useIsFocused() && isAppActive;
}

/** Mascot with idle animations and a reaction to taps. */
export function DuckSequence({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const isScreenActive = useIsScreenActive();
  const { sequenceKey, handleLoad, handleTap } = useSequence(isScreenActive);

  function handlePress() {
    Haptics.tap(1, 0.25);
    AnalyticsEvents.Main.action(AnalyticsMainAction.duckPressed);
    handleTap();
  }

  return (
    <View style={style}>
      {isAndroid() && <SequencePreloader isPlaying={isScreenActive} />}
      <PressableScale
        accessibilityLabel={t('accessibility.duckButtonLabel')}
        accessibilityHint={t('accessibility.duckButtonHint')}
        onPress={handlePress}
        style={StyleSheet.absoluteFill}
        containerStyle={StyleSheet.absoluteFill}
        scaleValue={0.985}
      >
        <Image source={Images.mascots.duck.shadow} style={StyleSheet.absoluteFill} />
        <SequenceImage source={SEQUENCES[sequenceKey].source} onLoadEnd={handleLoad} />
      </PressableScale>
    </View>
  );
}
