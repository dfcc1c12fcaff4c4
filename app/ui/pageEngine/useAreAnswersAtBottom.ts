import { createContext, useContext, useState } from 'react';
import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  OnboardingAnswersPosition1414ExperimentGroups,
} from '@/framework/experiments/appExperiments';

const isInTestGroup = () =>
  ABTesting.getUserGroupForExperiment(ExperimentId.onboardingAnswersPosition1414) ===
  OnboardingAnswersPosition1414ExperimentGroups.test;

/** Set by a flow whose answers always stand at the bottom, whatever the experiment says. */
export const AnswersAtBottomContext = createContext(false);

/** Whether answers stand at the screen's bottom, within the thumb's reach. It stays as it is for a page. */
export function useAreAnswersAtBottom() {
  const areAlways = useContext(AnswersAtBottomContext);
  const [isInTest] = useState(isInTestGroup);
  return areAlways || isInTest;
}
