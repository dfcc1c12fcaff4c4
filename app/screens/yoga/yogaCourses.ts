import { settings } from '@/platform/settings';
import { Images } from '@/app/assets/images';
import { yogaStills } from '@/app/assets/yogaStills';
import { type TextKey } from '@/app/locales/buildTranslations';

export enum YogaCourseKey {
  agilityAndLightness = 'agilityAndLightness',
  toneAndBalance = 'toneAndBalance',
  warmUp = 'warmUp',
  uddiyanaBandha = 'uddiyanaBandha',
  strengthAndFlexibility = 'strengthAndFlexibility',
  balanceAndEndurance = 'balanceAndEndurance',
}

/** A segment of a course's video. The next one starts a second after its end. */
export interface VideoTimecode {
  title: TextKey;
  /** Thumbnail of the pose. */
  image: number;
  startInSeconds: number;
  endInSeconds: number;
}

export interface YogaCourse {
  key: YogaCourseKey;
  title: TextKey;
  subtitle: TextKey;
  description: TextKey;
  backgroundImage: number;
  cardImage: number;
  horizontalImage?: number;
  results: readonly TextKey[];
  durationInSeconds: number;
  /** Estimated range for one training. */
  kcal: string;
  /** Colour of the bullets on the course page. */
  color: string;
  /** Shown above the image of the course page when the page is pulled down. */
  backgroundColor: string;
  /** Background of the card, matching the edge of its image. */
  cardColor: string;
  video: {
    uri: string;
    /** The same video on another server. Remote config determines which one is used. */
    altUrl: string;
    /** A bundled video, which takes precedence over both URLs. No course has one yet. */
    localPath?: number;
    timecodes?: readonly VideoTimecode[];
  };
}

interface CourseDefinition extends Pick<
  YogaCourse,
  'durationInSeconds' | 'kcal' | 'color' | 'backgroundColor' | 'cardColor'
> {
  resultCount: number;
  videoFile: string;
  altVideoFile?: string;
  /** Number of the video in translation keys, and the start of each segment in seconds. */
  segments?: [video: 1 | 2 | 3 | 4, starts: readonly number[]];
}

function getTimecodes(
  videoNumber: number,
  starts: readonly number[],
  duration: number,
): VideoTimecode[] {
  return starts.map((startInSeconds, index) => {
    const name = `ex${videoNumber}_${index + 1}` as keyof typeof yogaStills;
    const endInSeconds = index + 1 < starts.length ? starts[index + 1]! - 1 : duration;
    return { title: `timecodes.${name}`, image: yogaStills[name], startInSeconds, endInSeconds };
  });
}

function makeCourse(
  key: YogaCourseKey,
  { resultCount, videoFile, altVideoFile = videoFile, segments, ...sharedFields }: CourseDefinition,
): YogaCourse {
  const images: { header: number; tile: number; wide?: number } = Images.yoga[key];
  return {
    key,
    title: `yoga.${key}.title`,
    subtitle: `yoga.${key}.subtitle`,
    description: `yoga.${key}.description`,
    backgroundImage: images.header,
    cardImage: images.tile,
    horizontalImage: images.wide,
    results: Array.from(
      { length: resultCount },
      (_, index) => `yoga.${key}.results.${index + 1}` as TextKey,
    ),
    ...sharedFields,
    video: {
      uri: `${settings.YOGA_MEDIA_URL}yoga/${videoFile}`,
      altUrl: `${settings.YOGA_ALT_MEDIA_URL}yoga/${altVideoFile}`,
      ...(segments && { timecodes: getTimecodes(...segments, sharedFields.durationInSeconds) }),
    },
  };
}

export const agilityAndLightness = makeCourse(YogaCourseKey.agilityAndLightness, {
  durationInSeconds: 795,
  kcal: '45-70',
  resultCount: 2,
  videoFile: 'ex_1.mp4',
  color: '#FF9F9F',
  backgroundColor: 'rgba(255, 231, 231, 1)',
  cardColor: '#FFE2D3',
  segments: [1, [0, 57, 184, 230, 260, 269, 293, 365, 410, 445, 498, 548, 565, 600, 616, 653]],
});

export const toneAndBalance = makeCourse(YogaCourseKey.toneAndBalance, {
  durationInSeconds: 945,
  kcal: '65-95',
  resultCount: 3,
  videoFile: 'ex_2.mp4',
  color: '#B9E7FF',
  backgroundColor: 'rgba(199, 239, 255, 1)',
  cardColor: '#E2F4FF',
  segments: [2, [0, 54, 133, 281, 326, 349, 373, 408, 476, 515, 578, 659, 698, 762, 800]],
});

export const warmUp = makeCourse(YogaCourseKey.warmUp, {
  durationInSeconds: 444,
  kcal: '20-30',
  resultCount: 2,
  videoFile: 'warm-up.mp4',
  altVideoFile: 'warm_up.mp4',
  color: '#9CECCB',
  backgroundColor: 'rgba(176, 234, 210, 1)',
  cardColor: '#FEF0C8',
});

export const uddiyanaBandha = makeCourse(YogaCourseKey.uddiyanaBandha, {
  durationInSeconds: 317,
  kcal: '10-15',
  resultCount: 3,
  videoFile: 'cool-down.mp4',
  altVideoFile: 'cool_down.mp4',
  color: '#FDD9B4',
  backgroundColor: 'rgba(255, 235, 194, 1)',
  cardColor: '#E9E2FF',
});

export const strengthAndFlexibility = makeCourse(YogaCourseKey.strengthAndFlexibility, {
  durationInSeconds: 1054,
  kcal: '60-90',
  resultCount: 3,
  videoFile: 'ex_4.mp4',
  color: '#FFB9B9',
  backgroundColor: 'rgba(255, 224, 197, 1)',
  cardColor: '#DFF7E3',
  segments: [4, [0, 90, 119, 197, 278, 404, 480, 508, 607, 680, 712, 782, 792, 855, 866, 903, 915]],
});

export const balanceAndEndurance = makeCourse(YogaCourseKey.balanceAndEndurance, {
  durationInSeconds: 1193,
  kcal: '70-100',
  resultCount: 4,
  videoFile: 'ex_3.mp4',
  color: '#BFBAFB',
  backgroundColor: 'rgba(233, 210, 230, 1)',
  cardColor: '#FFDFEA',
  segments: [
    3,
    [
      0, 27, 204, 258, 295, 300, 402, 466, 559, 596, 637, 724, 757, 809, 835, 868, 925, 938, 990,
      1001, 1052,
    ],
  ],
});

export const YogaCoursesCatalogue: readonly YogaCourse[] = [
  agilityAndLightness,
  toneAndBalance,
  warmUp,
  uddiyanaBandha,
  strengthAndFlexibility,
  balanceAndEndurance,
];

/** Courses shown in the wellness tab. */
export const yogaCoursesCarousel = YogaCoursesCatalogue.slice(0, 3);

export const getMinutes = ({ durationInSeconds }: YogaCourse) => Math.round(durationInSeconds / 60);
