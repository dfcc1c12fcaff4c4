export { Fasting } from './Fasting';
export { FastingModes } from './FastingModes';
export { FastingResult } from './FastingResult';
export { FastingOnboarding } from './introduction/FastingOnboarding';
