import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsMainAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isAndroid } from '@/platform/os';
import { Pictures } from '@/app/assets/pictures';
import { Press } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { SequenceImage } from './SequenceImage';
import { SequencePreloader } from './SequencePreloader';
import { SEQUENCES } from './sequences';
import { useIsWatched } from './useIsWatched';
import { useSequence } from './useSequence';

/** The mascot: it blinks and looks about, and kicks when it is tapped. */
export function DuckSequence({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const isWatched = useIsWatched();
  const { sequenceKey, handleLoad, answerTap } = useSequence(isWatched);

  function handlePress() {
    Haptics.tap(1, 0.25);
    AnalyticsEvents.Main.action(AnalyticsMainAction.duckPressed);
    answerTap();
  }

  return (
    <View style={style}>
      {isAndroid() && <SequencePreloader isPlaying={isWatched} />}
      <Press
        accessibilityLabel={t('accessibility.duckButtonLabel')}
        accessibilityHint={t('accessibility.duckButtonHint')}
        onPress={handlePress}
        style={StyleSheet.absoluteFill}
        placeStyle={StyleSheet.absoluteFill}
        scaleValue={0.985}
      >
        <Image source={Pictures.mascots.duck.shadow} style={StyleSheet.absoluteFill} />
        <SequenceImage source={SEQUENCES[sequenceKey].source} onLoadEnd={handleLoad} />
      </Press>
    </View>
  );
}
