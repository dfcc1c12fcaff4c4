import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface VideoPlayerNavBarProps {
  title: string;
  subtitle: string;
  muted: boolean;
  onBackPress: () => void;
  onMutePress: (muted: boolean) => void;
}

export function VideoPlayerNavBar({
  title,
  subtitle,
  muted,
  onBackPress,
  onMutePress,
}: VideoPlayerNavBarProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <IconButton
          Icon={Icons.px24.Cross}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          fillColor={colors.onDark}
          hitSlop={{ top: 8, bottom: 8, left: 16, right: 30 }}
          onPress={onBackPress}
        />
        <AutoSizeText
          accessibilityRole="header"
          reservedWidth={112}
          style={[styles.title, { color: colors.onDark }]}
        >
          {title}
        </AutoSizeText>
        <IconButton
          Icon={muted ? Icons.px24.SpeakerWave : Icons.px24.SpeakerSlash}
          accessibilityLabel={t(muted ? 'accessibility.unmuteLabel' : 'accessibility.muteLabel')}
          fillColor={colors.onDark}
          onPress={() => onMutePress(!muted)}
        />
      </View>
      <AutoSizeText maxFontScale={1.4} style={[styles.subtitle, { color: colors.onDark }]}>
        {subtitle}
      </AutoSizeText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { ...Typography.Body17Semibold, flex: 1, marginVertical: 11, textAlign: 'center' },
  subtitle: {
    ...Typography.Footnote13Regular,
    marginHorizontal: 40,
    textAlign: 'center',
    opacity: 0.64,
  },
});
