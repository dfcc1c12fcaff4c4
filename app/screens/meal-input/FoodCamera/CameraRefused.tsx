import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { openAppSettings } from '@/platform/appSettings';

/** Stands where the picture would be, for whoever has turned the camera down. */
export function CameraRefused() {
  const { t } = useTranslation();
  const { C2 } = useTheme();

  return (
    <View style={styles.box}>
      <Text style={[Typography.Title20Semibold, styles.text, { color: C2 }]}>
        {t('cameraPermission.title')}
      </Text>
      <Text style={[Typography.Body17Regular, styles.text, styles.description, { color: C2 }]}>
        {t('cameraPermission.description')}
      </Text>
      {openAppSettings && (
        <ActionButton title={t('cameraPermission.inSettings')} onPress={openAppSettings} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 48, gap: 12 },
  text: { textAlign: 'center' },
  description: { opacity: 0.72, marginBottom: 8 },
});
