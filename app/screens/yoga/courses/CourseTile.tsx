import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Press } from '@/app/ui/buttons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';
import { LongText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getMinutes, type YogaCourse } from '../catalogue';

interface CourseTileProps {
  course: YogaCourse;
  /** For lists: half as wide as the page, or as wide as the page where the course has a wide picture. */
  isSmallSize?: boolean;
}

/** A course's card; it opens the course. */
export function CourseTile({ course, isSmallSize = false }: CourseTileProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const colors = useTheme();
  const isRightToLeft = useIsRightToLeft();
  const { key, cardImage, horizontalImage } = course;
  const isWide = isSmallSize && !!horizontalImage;
  const room = (isSmallSize ? styles.small : styles.regular).width - 2 * PADDING;
  const [title, description] = [t(course.title), t(course.subtitle)];
  const duration = t('yoga.min', { value: getMinutes(course) });

  return (
    <Press
      withHaptic
      accessibilityLabel={[title, description, duration].join(', ')}
      onPress={() => navigation.navigate(NavigatorScreens.YogaCourseInner, { key })}
      style={[styles.tile, isWide ? styles.wide : isSmallSize ? styles.small : styles.regular]}
    >
      <RndFastImage
        source={isWide ? horizontalImage : cardImage}
        // The texts stand at the line's start, where a wide picture is empty.
        style={[StyleSheet.absoluteFill, isWide && isRightToLeft && styles.mirrored]}
      />
      <View style={[styles.texts, isWide && styles.besidePicture]}>
        <LongText
          room={room}
          style={[isSmallSize ? styles.smallTitle : styles.title, { color: colors.text }]}
        >
          {title}
        </LongText>
        <LongText
          room={room}
          style={[isSmallSize ? styles.smallText : styles.text, { color: colors.text }]}
        >
          {description}
        </LongText>
      </View>
      <Text style={[styles.duration, { color: colors.onDark, backgroundColor: colors.dark }]}>
        {duration}
      </Text>
    </Press>
  );
}

const PADDING = 12;

/** On narrow phones the texts need as much room above the figure as on others. */
const LEAST_HEIGHT = 216;

/** Long words and large letters make a tile taller than its picture. */
const getSize = (width: number, ratio: number, leastHeight = 0) => ({
  width,
  minHeight: Math.max(width / ratio, leastHeight),
});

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
  wide: getSize(SCREEN_WIDTH - 32, 2.29),
  small: getSize((SCREEN_WIDTH - 36) / 2, 0.82, LEAST_HEIGHT),
  regular: getSize((SCREEN_WIDTH - 20) / 1.8, 0.82),
  mirrored: { transform: [{ scaleX: -1 }] },
  // A long word may come nearer to the edge before it breaks.
  texts: { alignSelf: 'stretch', gap: 2, marginEnd: -6 },
  besidePicture: { width: '65%' },
  title: Typography.Title20Semibold,
  smallTitle: Typography.Body17Semibold,
  text: { ...Typography.Footnote13Regular, opacity: 0.72 },
  smallText: { ...Typography.Caption11Regular, opacity: 0.72 },
  duration: {
    ...Typography.Caption11CapsSemibold,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 12,
    overflow: 'hidden',
  },
});
