import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

/** "Take a photo or scan a barcode", with a picture of each. */
export function CameraHint() {
  const { t } = useTranslation();
  const { C2 } = useTheme();
  const text = { ...Typography.Body17Semibold, color: C2 };

  return (
    <View style={styles.line}>
      <Text style={[text, styles.dimmed]}>{t('camera.topTextTakeA')}</Text>
      <Icons.px24.Photo fill={C2} />
      <Text style={text}>{t('camera.topTextPhoto')}</Text>
      <Text style={[text, styles.dimmed]}>{t('camera.topTextOrScan')}</Text>
      <Icons.px24.ScanBarcode fill={C2} />
      <Text style={text}>{t('camera.topTextBarcode')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 16,
  },
  dimmed: { opacity: 0.32 },
});
