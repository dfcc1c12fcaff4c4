import { useGoBackIfMissing } from '@/app/ui/navigation/useGoBackIfMissing';
import { YogaCoursesCatalogue } from './catalogue';

/** The course of a route; where there is none, its screen leaves again. */
export function useCourse(key: string) {
  const course = YogaCoursesCatalogue.find(known => known.key === key);
  useGoBackIfMissing(course);
  return course;
}
