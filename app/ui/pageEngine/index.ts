export { AnswerButton } from './AnswerButton';
export { calcTotalSteps } from './calcTotalSteps';
export { FLOW_BAR_HEIGHT, FLOW_BUTTON_AREA_HEIGHT, FlowPage } from './FlowPage';
export { FlowIllustration } from './FlowIllustration';
export { FlowScreen } from './FlowScreen';
export {
  type AnswerItem,
  OnboardingPageSelection,
  OnboardingPageSelectionMode,
} from './OnboardingPageSelection';
export { Heading } from './Heading';
export { useTitleFocus } from './useTitleFocus';
export { OnboardingWheelPickerMode } from './getWheelConfig';
export { OnboardingPageWheelPicker } from './OnboardingPageWheelPicker';
export { PageHeader } from './PageHeader';
export {
  createPageMap,
  type FlowEvents,
  type FlowGraph,
  type FlowPageDefinition,
  type PageMap,
  type PageProps,
  createPageBuilder,
} from './types';
export { AnswersAtBottomContext, useAreAnswersAtBottom } from './useAreAnswersAtBottom';
export { useOnboardingEngine } from './useOnboardingEngine';
export { type FlowProgress } from './flow';
