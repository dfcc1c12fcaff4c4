import { useState } from 'react';
import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  OnboardingAnswersPosition1414ExperimentGroups,
} from '@/framework/experiments/appExperiments';

const isInTestGroup = () =>
  ABTesting.getUserGroupForExperiment(ExperimentId.onboardingAnswersPosition1414) ===
  OnboardingAnswersPosition1414ExperimentGroups.test;

/** Whether answers stand at the screen's bottom, within the thumb's reach. It stays as it is for a page. */
export const useAreAnswersLow = () => useState(isInTestGroup)[0];
