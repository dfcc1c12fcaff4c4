import { useLeaveWithout } from '@/app/ui/navigation/useLeaveWithout';
import { YogaCoursesCatalogue } from './catalogue';

/** The course of a route; where there is none, its screen leaves again. */
export function useCourse(key: string) {
  const course = YogaCoursesCatalogue.find(known => known.key === key);
  useLeaveWithout(course);
  return course;
}
