import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { PressableScale } from '@/app/ui/buttons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { HyphenatedText, AutoSizeText, useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { getMinutes, type YogaCourse } from '../yogaCourses';

interface CourseTileProps {
  course: YogaCourse;
  /** Half the page width, or the full width if the course has a wide image. */
  isSmallSize?: boolean;
}

export function CourseTile({ course, isSmallSize = false }: CourseTileProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const navigation = useNavigation();
  const colors = useTheme();
  const isRightToLeft = useIsRightToLeft();
  const { key, cardImage, horizontalImage, cardColor } = course;
  const isWide = isSmallSize && !!horizontalImage;
  const sizeStyle = isWide ? styles.wide : isSmallSize ? styles.small : styles.regular;
  const textWidth = (isWide ? sizeStyle.width * TEXT_WIDTH_RATIO : sizeStyle.width) - 2 * PADDING;
  const [title, description] = [t(course.title), t(course.subtitle)];
  const autoSize = useAutoSizeStyle({ availableWidth: textWidth });
  const duration = t('yoga.min', { value: getMinutes(course) });

  return (
    <PressableScale
      withHaptic
      accessibilityLabel={joinLabel(title, description, duration)}
      onPress={() => navigation.navigate(NavigatorScreens.YogaCourseInner, { key })}
      style={[styles.tile, sizeStyle, { backgroundColor: cardColor }]}
    >
      <RndFastImage
        source={isWide ? horizontalImage : cardImage}
        // Mirrored in right-to-left languages, so that the text covers the empty side of the image.
        style={[
          styles.image,
          isWide && styles.wideImage,
          isWide && isRightToLeft && styles.mirrored,
        ]}
      />
      <View style={[styles.texts, isWide && styles.nextToImage]}>
        <Text
          style={[
            autoSize(isSmallSize ? styles.smallTitle : styles.title, title),
            { color: colors.text },
          ]}
        >
          {title}
        </Text>
        {/* Scaled like the title, so that it doesn't become larger. */}
        <HyphenatedText
          availableWidth={textWidth}
          style={[
            autoSize(isSmallSize ? styles.smallText : styles.text, title),
            { color: colors.text },
          ]}
        >
          {description}
        </HyphenatedText>
      </View>
      <View
        style={[
          styles.footer,
          !isWide && { minHeight: (sizeStyle.width / ASPECT_RATIO) * SUBJECT_HEIGHT_RATIO },
        ]}
      >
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

const ASPECT_RATIO = 0.82;
const WIDE_ASPECT_RATIO = 2.29;

/** Part of the image's height that the title and description never cover, without the padding. */
const SUBJECT_HEIGHT_RATIO = 0.52;

/** Part of a wide image's width that is empty, to leave space for the text. */
const TEXT_WIDTH_RATIO = 0.65;

/** The tile is taller than its image if the text needs more space. */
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
  wide: getSize(SCREEN_WIDTH - 32, WIDE_ASPECT_RATIO),
  small: getSize((SCREEN_WIDTH - 36) / 2, ASPECT_RATIO),
  regular: getSize((SCREEN_WIDTH - 20) / 1.8, ASPECT_RATIO),
  image: { position: 'absolute', start: 0, end: 0, bottom: 0, aspectRatio: ASPECT_RATIO },
  wideImage: { aspectRatio: WIDE_ASPECT_RATIO },
  mirrored: { transform: [{ scaleX: -1 }] },
  // Lets long words extend further into the padding before they are hyphenated.
  texts: { alignSelf: 'stretch', gap: 2, marginEnd: -6 },
  nextToImage: { width: `${100 * TEXT_WIDTH_RATIO}%` },
  title: Typography.Title20Semibold,
  smallTitle: Typography.Body17Semibold,
  text: { ...Typography.Footnote13Regular, opacity: 0.72 },
  smallText: { ...Typography.Caption11Regular, opacity: 0.72 },
  footer: { justifyContent: 'flex-end' },
  duration: {
    ...Typography.Caption11CapsSemibold,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 12,
    overflow: 'hidden',
  },
});
