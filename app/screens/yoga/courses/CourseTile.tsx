import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { PressableScale } from '@/app/ui/buttons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';
import { HyphenatedText, AutoSizeText, useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { getMinutes, type YogaCourse } from '../catalogue';

interface CourseTileProps {
  course: YogaCourse;
  /** For lists: half as wide as the page, or as wide as the page where the course has a wide picture. */
  isSmallSize?: boolean;
}

/** A course's card; it opens the course. */
export function CourseTile({ course, isSmallSize = false }: CourseTileProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const navigation = useNavigation();
  const colors = useTheme();
  const isRightToLeft = useIsRightToLeft();
  const { key, cardImage, horizontalImage, cardColor } = course;
  const isWide = isSmallSize && !!horizontalImage;
  const look = isWide ? styles.wide : isSmallSize ? styles.small : styles.regular;
  const room = (isWide ? look.width * TEXT_SHARE : look.width) - 2 * PADDING;
  const [title, description] = [t(course.title), t(course.subtitle)];
  const size = useAutoSizeStyle({ reservedWidth: SCREEN_WIDTH - room });
  const duration = t('yoga.min', { value: getMinutes(course) });

  return (
    <PressableScale
      withHaptic
      accessibilityLabel={joinLabel(title, description, duration)}
      onPress={() => navigation.navigate(NavigatorScreens.YogaCourseInner, { key })}
      style={[styles.tile, look, { backgroundColor: cardColor }]}
    >
      <RndFastImage
        source={isWide ? horizontalImage : cardImage}
        // The texts stand at the line's start, where a wide picture is empty.
        style={[
          styles.figure,
          isWide && styles.wideFigure,
          isWide && isRightToLeft && styles.mirrored,
        ]}
      />
      <View style={[styles.texts, isWide && styles.besidePicture]}>
        <Text
          style={[
            size(isSmallSize ? styles.smallTitle : styles.title, title),
            { color: colors.text },
          ]}
        >
          {title}
        </Text>
        {/* It becomes no larger than its title. */}
        <HyphenatedText
          room={room}
          style={[
            size(isSmallSize ? styles.smallText : styles.text, title),
            { color: colors.text },
          ]}
        >
          {description}
        </HyphenatedText>
      </View>
      <View style={[styles.foot, !isWide && { minHeight: (look.width / RATIO) * FIGURE_SHARE }]}>
        <AutoSizeText
          maxFontScale={1.4}
          style={[styles.duration, { color: colors.onDark, backgroundColor: colors.dark }]}
        >
          {duration}
        </AutoSizeText>
      </View>
    </PressableScale>
  );
}

const PADDING = 12;

/** Of a picture's width to its height. */
const RATIO = 0.82;
const WIDE_RATIO = 2.29;

/** How much of a picture's height its figure takes, above the padding. */
const FIGURE_SHARE = 0.52;

/** How much of a wide picture is empty. */
const TEXT_SHARE = 0.65;

/** Long texts and large letters make a tile taller than its picture. */
const getSize = (width: number, ratio: number) => ({ width, minHeight: width / ratio });

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 12,
    padding: PADDING,
    borderRadius: 20,
    overflow: 'hidden',
  },
  wide: getSize(SCREEN_WIDTH - 32, WIDE_RATIO),
  small: getSize((SCREEN_WIDTH - 36) / 2, RATIO),
  regular: getSize((SCREEN_WIDTH - 20) / 1.8, RATIO),
  figure: { position: 'absolute', start: 0, end: 0, bottom: 0, aspectRatio: RATIO },
  wideFigure: { aspectRatio: WIDE_RATIO },
  mirrored: { transform: [{ scaleX: -1 }] },
  // A long word may come nearer to the edge before it breaks.
  texts: { alignSelf: 'stretch', gap: 2, marginEnd: -6 },
  besidePicture: { width: `${100 * TEXT_SHARE}%` },
  title: Typography.Title20Semibold,
  smallTitle: Typography.Body17Semibold,
  text: { ...Typography.Footnote13Regular, opacity: 0.72 },
  smallText: { ...Typography.Caption11Regular, opacity: 0.72 },
  foot: { justifyContent: 'flex-end' },
  duration: {
    ...Typography.Caption11CapsSemibold,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 12,
    overflow: 'hidden',
  },
});
