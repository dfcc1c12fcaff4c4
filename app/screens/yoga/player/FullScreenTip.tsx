import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneAnimation } from '@/app/ui/animations';
import { turnPhone } from '@/app/ui/animations/scenes/turnPhone';
import { Typography, useTheme } from '@/app/ui/theme';
import { VideoPlayerNavBar } from './VideoPlayerNavBar';

type FullScreenTipProps = React.ComponentProps<typeof VideoPlayerNavBar> & {
  onConfirm: () => void;
};

/** Recommends rotating the phone. Shown once, before the first course. */
export function FullScreenTip({ onConfirm, ...navBarProps }: FullScreenTipProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View
      style={[
        styles.page,
        { paddingTop: top, paddingBottom: bottom + 24, backgroundColor: colors.black },
      ]}
    >
      <VideoPlayerNavBar {...navBarProps} />
      <SceneAnimation scene={turnPhone} style={styles.image} />
      <Text style={[styles.text, { color: colors.onDark }]}>{t('yoga.fullScreen')}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('yoga.gotIt')}
        onPress={onConfirm}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: colors.glass },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.buttonText, { color: colors.onDark }]}>{t('yoga.gotIt')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 24 },
  image: { flex: 1, alignSelf: 'stretch' },
  text: { ...Typography.Body17Regular, marginHorizontal: 16, textAlign: 'center' },
  button: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 999 },
  buttonText: Typography.Subheadline15Semibold,
  pressed: { opacity: 0.8 },
});
