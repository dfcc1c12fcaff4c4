import { useState } from 'react';
import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  Personalization1377ExperimentGroups,
} from '@/framework/experiments/appExperiments';

const isInTestGroup = () =>
  ABTesting.getUserGroupForExperiment(ExperimentId.personalization1377) ===
  Personalization1377ExperimentGroups.test;

/** Whether meals are captured and shown in the experiment's layout. It stays the same for a whole visit. */
export const useIsTestLayout = () => useState(isInTestGroup)[0];
