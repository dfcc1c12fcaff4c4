import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface HintPartProps {
  opening: string;
  Icon: IconComponent;
  thing: string;
}

function HintPart({ opening, Icon, thing }: HintPartProps) {
  const colors = useTheme();
  const text = { ...Typography.Subheadline15Semibold, color: colors.onDark };

  return (
    <>
      <Text style={[text, styles.dimmed]}>{opening}</Text>
      <View style={styles.thing}>
        <Icon width={20} height={20} fill={colors.onDark} />
        <Text style={text}>{thing}</Text>
      </View>
    </>
  );
}

/** "Take a photo or scan a barcode", with icons. */
export function CameraHint() {
  const { t } = useTranslation();
  const photo = { opening: t('camera.topTextTakeA'), thing: t('camera.topTextPhoto') };
  const barcode = { opening: t('camera.topTextOrScan'), thing: t('camera.topTextBarcode') };

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={[photo.opening, photo.thing, barcode.opening, barcode.thing].join(' ')}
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
  thing: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dimmed: { opacity: 0.75 },
});
