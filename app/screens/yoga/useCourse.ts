import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { YogaCoursesCatalogue } from './catalogue';

/** The course of a route. A link may name one that doesn't exist: then its screen leaves again. */
export function useCourse(key: string) {
  const navigation = useNavigation();
  const course = YogaCoursesCatalogue.find(known => known.key === key);
  const isUnknown = !course;

  useEffect(() => {
    if (isUnknown) navigation.goBack();
  }, [isUnknown, navigation]);

  return course;
}
