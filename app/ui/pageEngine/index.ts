export { AnswerButton } from './AnswerButton';
export { FLOW_BAR_HEIGHT, FLOW_BUTTON_ROOM, FlowPage } from './FlowPage';
export { FlowScreen } from './FlowScreen';
export {
  type AnswerItem,
  OnboardingPageSelection,
  OnboardingPageSelectionMode,
} from './OnboardingPageSelection';
export { PageHeader } from './PageHeader';
export {
  type FlowEvents,
  type OnboardingPageRecord,
  type PageMap,
  type PageProps,
  pagesWith,
  toPageMap,
} from './types';
export { useOnboardingEngine } from './useOnboardingEngine';
