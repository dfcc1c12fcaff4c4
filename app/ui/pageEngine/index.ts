export { AnswerButton } from './AnswerButton';
export { calcTotalSteps } from './calcTotalSteps';
export { FLOW_BAR_HEIGHT, FLOW_BUTTON_ROOM, FlowPage } from './FlowPage';
export { FlowPicture } from './FlowPicture';
export { FlowScreen } from './FlowScreen';
export {
  type AnswerItem,
  OnboardingPageSelection,
  OnboardingPageSelectionMode,
} from './OnboardingPageSelection';
export { Heading } from './Heading';
export { useTitleFocus } from './useTitleFocus';
export { OnboardingWheelPickerMode } from './getWheel';
export { OnboardingPageWheelPicker } from './OnboardingPageWheelPicker';
export { PageHeader } from './PageHeader';
export {
  createPageMap,
  type FlowEvents,
  type FlowGraph,
  type FlowPageContent,
  type PageMap,
  type PageProps,
  pagesWith,
} from './types';
export { AnswersLow, useAreAnswersLow } from './useAreAnswersLow';
export { useOnboardingEngine } from './useOnboardingEngine';
export { type FlowProgress } from './flow';
