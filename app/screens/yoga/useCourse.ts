import { useGoBackIfMissing } from '@/app/ui/navigation/useGoBackIfMissing';
import { YogaCoursesCatalogue } from './yogaCourses';

/** Returns the course of a route. Goes back if it doesn't exist. */
export function useCourse(key: string) {
  const course = YogaCoursesCatalogue.find(known => known.key === key);
  useGoBackIfMissing(course);
  return course;
}
