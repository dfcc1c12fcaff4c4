import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { openAppSettings } from '@/platform/device/appSettings';

interface CameraUnavailableProps {
  advice?: string;
  children?: React.ReactNode;
}

/** Placeholder for the camera preview if there is no camera or no permission. */
export function CameraUnavailable({ advice, children }: CameraUnavailableProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.box}>
      <Text style={[Typography.Title20Semibold, styles.text, { color: colors.onDark }]}>
        {t('cameraPermission.title')}
      </Text>
      {advice && (
        <Text
          style={[Typography.Body17Regular, styles.text, styles.advice, { color: colors.onDark }]}
        >
          {advice}
        </Text>
      )}
      {children}
    </View>
  );
}

export function CameraPermissionDenied() {
  const { t } = useTranslation();

  return (
    <CameraUnavailable advice={t('cameraPermission.description')}>
      {openAppSettings && (
        <ActionButton title={t('cameraPermission.inSettings')} onPress={openAppSettings} />
      )}
    </CameraUnavailable>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 48, gap: 12 },
  text: { textAlign: 'center' },
  advice: { opacity: 0.72, marginBottom: 8 },
});
