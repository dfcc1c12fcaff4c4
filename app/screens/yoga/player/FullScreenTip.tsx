import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MovingPicture } from '@/app/ui/moving';
import { turnPhone } from '@/app/ui/moving/scenes/turnPhone';
import { Typography, useTheme } from '@/app/ui/theme';
import { VideoPlayerNavBar } from './VideoPlayerNavBar';

type FullScreenTipProps = React.ComponentProps<typeof VideoPlayerNavBar> & {
  onUnderstood: () => void;
};

/** Shown once, before the first course. */
export function FullScreenTip({ onUnderstood, ...bar }: FullScreenTipProps) {
  const { t } = useTranslation();
  const { C0, C9, C22 } = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View
      style={[styles.page, { paddingTop: top, paddingBottom: bottom + 24, backgroundColor: C0 }]}
    >
      <VideoPlayerNavBar {...bar} />
      <MovingPicture scene={turnPhone} style={styles.picture} />
      <Text style={[styles.text, { color: C9 }]}>{t('yoga.fullScreen')}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('yoga.gotIt')}
        onPress={onUnderstood}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: C22 },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.buttonText, { color: C9 }]}>{t('yoga.gotIt')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 24 },
  picture: { flex: 1, alignSelf: 'stretch' },
  text: { ...Typography.Body17Regular, marginHorizontal: 16, textAlign: 'center' },
  button: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 999 },
  buttonText: Typography.Subheadline15Semibold,
  pressed: { opacity: 0.8 },
});
