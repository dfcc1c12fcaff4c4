import { useState } from 'react';
import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  Personalization1377ExperimentGroups,
} from '@/framework/experiments/appExperiments';

const isInTestGroup = () =>
  ABTesting.getUserGroupForExperiment(ExperimentId.personalization1377) ===
  Personalization1377ExperimentGroups.test;

/**
 * Whether a meal is shown as cards, where others see a sheet over its photo, and captured to match: an
 * experiment. It stays the same for a whole visit.
 */
export const useIsCardLayout = () => useState(isInTestGroup)[0];
