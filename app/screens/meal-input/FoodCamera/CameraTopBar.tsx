import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/app/ui/buttons';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { useTheme, withAlpha } from '@/app/ui/theme';
import { SCREEN_HEIGHT } from '@/framework/utils/screen';
import { type FlashMode } from '@/platform/camera/types';

const FLASH_MODES: Record<FlashMode, { Icon: IconComponent; next: FlashMode }> = {
  off: { Icon: Icons.px24.FlashOff, next: 'on' },
  on: { Icon: Icons.px24.Flash, next: 'auto' },
  auto: { Icon: Icons.px24.AutoFlash, next: 'off' },
};

const SIZE = 36;

function useRoundButtonProps() {
  const colors = useTheme();
  return {
    fillColor: colors.onDark,
    style: { height: SIZE, borderRadius: SIZE / 2, backgroundColor: withAlpha(colors.black, 0.24) },
  };
}

interface FlashButtonProps {
  mode: FlashMode;
  onChange: (mode: FlashMode) => void;
}

export function FlashButton({ mode, onChange }: FlashButtonProps) {
  const { t } = useTranslation();
  const { Icon, next } = FLASH_MODES[mode];

  return (
    <IconButton
      Icon={Icon}
      accessibilityLabel={t('flash')}
      onPress={withHapticTap(() => onChange(next))}
      {...useRoundButtonProps()}
    />
  );
}

export function InfoButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <IconButton
      Icon={Icons.px24.Info}
      accessibilityLabel={t('photoExampleModal.goodExample')}
      onPress={onPress}
      {...useRoundButtonProps()}
    />
  );
}

interface CameraTopBarProps {
  leadingButton?: React.ReactNode;
  onClosePress: () => void;
}

export function CameraTopBar({ leadingButton, onClosePress }: CameraTopBarProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {leadingButton || <View style={styles.space} />}
      <Icons.ShareLogo />
      <IconButton
        Icon={Icons.px24.Cross}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        onPress={onClosePress}
        {...useRoundButtonProps()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    // On the smallest phones, a `CameraHint` on two lines would overlap `AdaptiveBarcodeFrame`.
    paddingBottom: SCREEN_HEIGHT < 600 ? 8 : 16,
  },
  space: { width: SIZE },
});
