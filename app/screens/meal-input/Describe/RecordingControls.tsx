import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { VoiceControlButton } from './VoiceControlButton';
import { VoiceBars } from './VoiceBars';

interface RecordingControlsProps {
  metering: number;
  onStop: () => void;
  onRestart: () => void;
}

const styles = StyleSheet.create({
  controls: { flexShrink: 1, paddingBottom: 32 },
  stop: { alignSelf: 'center' },
  restart: { position: 'absolute', start: 24, bottom: 48 },
});

export function RecordingControls({ metering, onStop, onRestart }: RecordingControlsProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.controls}>
      <VoiceBars metering={metering} />
      <VoiceControlButton
        Icon={Icons.px32.CheckmarkWhite}
        accessibilityLabel={t('done')}
        size={80}
        color={colors.text}
        iconColor={colors.onDark}
        onPress={onStop}
        style={styles.stop}
      />
      <VoiceControlButton
        Icon={Icons.px24.ArrowCounterclockwise}
        accessibilityLabel={t('tryAgain')}
        size={48}
        color={colors.background}
        iconColor={colors.text}
        onPress={withHapticTap(onRestart)}
        style={styles.restart}
      />
    </View>
  );
}
