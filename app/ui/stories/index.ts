export { StoriesComponent as Stories } from './StoriesComponent';
export { StoriesProgressBar } from './StoriesProgressBar';
export { type StoriesGroup, type StorySlide } from './types';
