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
 * Whether a meal is rendered as cards instead of a sheet over its photo, which is an experiment.
 * Its test group also has a barcode mode, a flash and tap to focus in the camera. The value doesn't
 * change while the screen is open.
 */
export const useIsCardLayout = () => useState(isInTestGroup)[0];
