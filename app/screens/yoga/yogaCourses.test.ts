import { expect, test } from 'vitest';
import { getMinutes, YogaCoursesCatalogue } from './yogaCourses';

const getCourse = (key: string) => YogaCoursesCatalogue.find(course => course.key === key)!;

test.each([
  ['agilityAndLightness', 'ex_1.mp4', 'ex_1.mp4', 13, 16, 'ex1'],
  ['toneAndBalance', 'ex_2.mp4', 'ex_2.mp4', 16, 15, 'ex2'],
  ['warmUp', 'warm-up.mp4', 'warm_up.mp4', 7, 0, ''],
  ['uddiyanaBandha', 'cool-down.mp4', 'cool_down.mp4', 5, 0, ''],
  ['strengthAndFlexibility', 'ex_4.mp4', 'ex_4.mp4', 18, 17, 'ex4'],
  ['balanceAndEndurance', 'ex_3.mp4', 'ex_3.mp4', 20, 21, 'ex3'],
])(
  '%s has the video %s (alternative: %s) of %d minutes',
  (key, videoFile, altVideoFile, minutes, count, keyPrefix) => {
    const course = getCourse(key);
    const { uri, altUrl, timecodes } = course.video;
    expect([uri, altUrl].map(url => url.split('/yoga/')[1])).toEqual([videoFile, altVideoFile]);
    expect(getMinutes(course)).toBe(minutes);
    expect(timecodes?.length ?? 0).toBe(count);
    expect('timecodes' in course.video).toBe(count > 0);
    timecodes?.forEach(({ title, startInSeconds, endInSeconds }, index) => {
      expect(title).toBe(`timecodes.${keyPrefix}_${index + 1}`);
      expect(endInSeconds).toBeGreaterThan(startInSeconds);
    });
    if (timecodes) expect(timecodes.at(-1)!.endInSeconds).toBe(course.durationInSeconds);
  },
);
