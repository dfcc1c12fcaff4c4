import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitText, HyphenatedText, AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { type IconComponent } from '@/app/ui/icons';
import { circle, Typography, useTheme } from '@/app/ui/theme';

const ICON_ROOM = 48;
/** Where the texts begin, and the lines between the rows with them. */
export const TEXT_START = 16 + ICON_ROOM + 16;

/** On the narrowest phones, beside a button. */
const TEXT_ROOM = 156;

interface ActivityRowProps {
  Icon: IconComponent;
  /** Lies over the icon's corner. */
  badge?: ReactNode;
  title: string;
  description: string;
  /** When it was: at the row's end, and under the rest where texts are large. */
  time?: string;
  /** Stands at the row's end. */
  children?: ReactNode;
}

/** An activity in a list: its figure, its name, and what it comes to. */
export function ActivityRow({ Icon, badge, title, description, time, children }: ActivityRowProps) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();
  const quiet = { color: colors.textSecondary };
  const note = time && (
    <AutoSizeText maxFontScale={1.4} style={[styles.time, quiet]}>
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
          room={TEXT_ROOM}
          maxFontScale={1.4}
          style={[styles.title, { color: colors.text }]}
        >
          {title}
        </HyphenatedText>
        <FitText maxFontScale={1.4} style={[styles.description, quiet]}>
          {description}
        </FitText>
        {isLargeText && note}
      </View>
      {!isLargeText && note}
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
  icon: circle(ICON_ROOM),
  texts: { flex: 1, gap: 2 },
  title: Typography.Body17Semibold,
  description: Typography.Subheadline15Regular,
  time: Typography.Footnote13Regular,
});
