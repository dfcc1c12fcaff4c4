import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

export enum AchievementItemVariant {
  gray = 'gray',
  dark = 'dark',
  white = 'white',
}

/** Text width of a tile in a row of two. */
const TITLE_WIDTH = SCREEN_WIDTH / 2 - 42;
const INFO_ICON_WIDTH = 24;

interface AchievementItemProps {
  title: string;
  value: number | string;
  emoji?: string;
  /** Shows an info button that opens an explanation of the value. */
  onPress?: () => void;
  variant?: AchievementItemVariant;
  style?: StyleProp<ViewStyle>;
}

export function AchievementItem({
  title,
  value,
  emoji,
  onPress,
  variant = AchievementItemVariant.white,
  style,
}: AchievementItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { background, text, border } = {
    gray: { background: colors.background, text: colors.text, border: undefined },
    white: { background: colors.card, text: colors.text, border: colors.border },
    dark: { background: colors.dark, text: colors.onDark, border: colors.dark },
  }[variant];

  return (
    <View
      style={[
        styles.tile,
        { backgroundColor: background, borderColor: border, borderWidth: border ? 1 : 0 },
        style,
      ]}
    >
      <View style={styles.content}>
        <HyphenatedText
          availableWidth={TITLE_WIDTH - (onPress ? INFO_ICON_WIDTH : 0)}
          maxFontScale={1.4}
          style={[styles.title, !!onPress && styles.titleWithInfo, { color: text }]}
        >
          {title}
        </HyphenatedText>
        <View style={styles.valueRow}>
          <Text style={[styles.value, { color: text }]}>{value}</Text>
          {!!emoji && <Text style={styles.emoji}>{emoji}</Text>}
        </View>
      </View>
      {onPress && (
        <PressableScale
          accessibilityLabel={joinLabel(title, t('main.goalTooltip.more'))}
          hitSlop={12}
          onPress={onPress}
          containerStyle={styles.info}
        >
          <Icons.px24.Info fill={colors.muted} />
        </PressableScale>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, flexBasis: '40%', minHeight: 107, borderRadius: 24 },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 12,
  },
  title: { ...Typography.Caption11CapsSemibold, opacity: 0.66 },
  titleWithInfo: { marginEnd: INFO_ICON_WIDTH },
  valueRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: Typography.Rounded34Semibold,
  emoji: Typography.Title28Bold,
  info: { position: 'absolute', top: 12, end: 12 },
});
