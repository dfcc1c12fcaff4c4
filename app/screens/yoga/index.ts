export { SlimmingYoga } from './courses/SlimmingYoga';
export { YogaCourseInner } from './course/YogaCourseInner';
export { YogaCourses } from './courses/YogaCourses';
export { YogaPlayer } from './player/YogaPlayer';
