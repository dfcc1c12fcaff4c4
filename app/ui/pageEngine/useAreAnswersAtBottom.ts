import { createContext, useContext, useState } from 'react';
import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  OnboardingAnswersPosition1414ExperimentGroups,
} from '@/framework/experiments/appExperiments';

const isInTestGroup = () =>
  ABTesting.getUserGroupForExperiment(ExperimentId.onboardingAnswersPosition1414) ===
  OnboardingAnswersPosition1414ExperimentGroups.test;

/** Aligns the answers with the bottom in all pages of a flow, regardless of the experiment. */
export const AnswersAtBottomContext = createContext(false);

/** Whether answers are aligned with the bottom. Constant while the page is mounted. */
export function useAreAnswersAtBottom() {
  const isForced = useContext(AnswersAtBottomContext);
  const [isTestGroup] = useState(isInTestGroup);
  return isForced || isTestGroup;
}
