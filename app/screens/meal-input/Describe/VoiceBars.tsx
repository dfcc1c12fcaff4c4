import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useVoiceBarsStyles } from './VoiceBars.styles';
import { useBarHeights } from './useBarHeights';

/** Four bars that jump with the voice. */
export function VoiceBars({ metering }: { metering: number }) {
  const styles = useVoiceBarsStyles();
  const barStyles = useBarHeights(metering);

  return (
    <View style={styles.row}>
      {barStyles.map((heightStyle, index) => (
        <Animated.View key={`bar-${index}`} style={[styles.bar, heightStyle]} />
      ))}
    </View>
  );
}
