import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { PressableScale, RoundButton } from '@/app/ui/buttons';
import { FitText, HyphenatedText, useIsLargeText } from '@/app/ui/text';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

interface WellnessActivityTileProps {
  title: string;
  value: number;
  description: string;
  Icon: IconComponent;
  onPress: () => void;
  onPlusPress?: () => void;
}

const PADDING = 16;
/** Includes the gap next to it. */
const BADGE_WIDTH = 56;
const BUTTON_WIDTH = 32;
const MIN_UNSTACKED_WIDTH = 125;

export function WellnessActivityTile({
  title,
  value,
  description,
  Icon,
  onPress,
  onPlusPress,
}: WellnessActivityTileProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { width } = useWindowDimensions();
  const isLargeText = useIsLargeText();
  // Two tiles share a row, except with large text.
  const contentWidth = (isLargeText ? width - 32 : (width - 36) / 2) - 2 * PADDING;
  // Long words wouldn't fit next to the badge.
  const isStacked = contentWidth < MIN_UNSTACKED_WIDTH;
  const text = numberToStringWithSpaces(value);

  return (
    <View style={[styles.container, isLargeText && styles.fullWidth]}>
      <PressableScale
        accessibilityLabel={joinLabel(title, text, description)}
        scaleValue={0.95}
        withHaptic
        onPress={onPress}
        style={[styles.tile, { backgroundColor: colors.background }]}
      >
        <View style={[styles.top, isStacked && styles.stacked]}>
          <HyphenatedText
            availableWidth={isStacked ? contentWidth : contentWidth - BADGE_WIDTH}
            style={[styles.title, { color: colors.textSecondary }]}
          >
            {title}
          </HyphenatedText>
          <View style={[styles.badge, { backgroundColor: colors.card }]}>
            <Icon fill={colors.text} />
          </View>
        </View>
        <View>
          <FitText style={[styles.value, { color: colors.text }]}>{text}</FitText>
          <View style={!!onPlusPress && styles.buttonMargin}>
            <HyphenatedText
              availableWidth={contentWidth - BUTTON_WIDTH}
              style={[styles.description, { color: colors.textSecondary }]}
            >
              {description}
            </HyphenatedText>
          </View>
        </View>
      </PressableScale>
      {onPlusPress && (
        <RoundButton
          Icon={Icons.px24.Plus}
          accessibilityLabel={t('addActivity.addActivity')}
          backgroundColor={colors.card}
          onPress={onPlusPress}
          style={styles.plus}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexBasis: 0 },
  fullWidth: { flexBasis: '100%' },
  tile: {
    minHeight: 203,
    borderRadius: 24,
    padding: PADDING,
    gap: 16,
    justifyContent: 'space-between',
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  stacked: { flexDirection: 'column-reverse' },
  title: {
    ...Typography.Footnote13CapsSemibold,
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    textTransform: 'uppercase',
  },
  badge: circle(48),
  value: Typography.Rounded34Semibold,
  description: Typography.Footnote13Regular,
  buttonMargin: { paddingEnd: BUTTON_WIDTH },
  plus: { position: 'absolute', end: 8, bottom: 8 },
});
