import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitText, HyphenatedText, AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { type IconComponent } from '@/app/ui/icons';
import { circle, Typography, useTheme } from '@/app/ui/theme';

const ICON_SIZE = 48;
/** Distance of the texts from the row's start. Aligns separators with them. */
export const TEXT_OFFSET = 16 + ICON_SIZE + 16;

/** Text width next to a button on the narrowest phones. */
const TEXT_WIDTH = 156;

interface ActivityRowProps {
  Icon: IconComponent;
  /** Shown over the corner of the icon. */
  badge?: ReactNode;
  title: string;
  description: string;
  /** Shown at the end of the row, or below the description with large text. */
  time?: string;
  children?: ReactNode;
}

export function ActivityRow({ Icon, badge, title, description, time, children }: ActivityRowProps) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();
  const secondaryText = { color: colors.textSecondary };
  const timeLabel = time && (
    <AutoSizeText maxFontScale={1.4} style={[styles.time, secondaryText]}>
      {time}
    </AutoSizeText>
  );

  return (
    <View style={styles.row}>
      <View style={[styles.icon, { backgroundColor: colors.fill }]}>
        <Icon fill={colors.text} />
        {badge}
      </View>
      <View style={styles.texts}>
        <HyphenatedText
          numberOfLines={isLargeText ? 4 : 3}
          availableWidth={TEXT_WIDTH}
          maxFontScale={1.4}
          style={[styles.title, { color: colors.text }]}
        >
          {title}
        </HyphenatedText>
        <FitText maxFontScale={1.4} style={[styles.description, secondaryText]}>
          {description}
        </FitText>
        {isLargeText && timeLabel}
      </View>
      {!isLargeText && timeLabel}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  icon: circle(ICON_SIZE),
  texts: { flex: 1, gap: 2 },
  title: Typography.Body17Semibold,
  description: Typography.Subheadline15Regular,
  time: Typography.Footnote13Regular,
});
