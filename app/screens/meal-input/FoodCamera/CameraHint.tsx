import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface HintPartProps {
  prefix: string;
  Icon: IconComponent;
  label: string;
}

function HintPart({ prefix, Icon, label }: HintPartProps) {
  const colors = useTheme();
  const text = { ...Typography.Subheadline15Semibold, color: colors.onDark };

  return (
    <>
      <Text style={[text, styles.dimmed]}>{prefix}</Text>
      <View style={styles.label}>
        <Icon width={20} height={20} fill={colors.onDark} />
        <Text style={text}>{label}</Text>
      </View>
    </>
  );
}

/** "Take a photo or scan a barcode", with icons. */
export function CameraHint() {
  const { t } = useTranslation();
  const photo = { prefix: t('camera.topTextTakeA'), label: t('camera.topTextPhoto') };
  const barcode = { prefix: t('camera.topTextOrScan'), label: t('camera.topTextBarcode') };

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={[photo.prefix, photo.label, barcode.prefix, barcode.label].join(' ')}
    >
      <View aria-hidden style={styles.line}>
        <HintPart {...photo} Icon={Icons.px24.Photo} />
        <HintPart {...barcode} Icon={Icons.px24.ScanBarcode} />
      </View>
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
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dimmed: { opacity: 0.75 },
});
