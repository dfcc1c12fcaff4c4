import { ABTesting } from '@/framework/experiments/ABTesting';
import {
  ExperimentId,
  OnbAlcohol1363ExperimentGroups,
  OnbEatOut1353ExperimentGroups,
  OnboardingAISkan1402ExperimentGroups,
  OnboardingShortVersion1410ExperimentGroups,
  OnbRemoval1367ExperimentGroups,
  Personalization1377ExperimentGroups,
} from '@/framework/experiments/appExperiments';

const isInGroup = (id: ExperimentId, group: string) => () =>
  ABTesting.getUserGroupForExperiment(id) === group;

/** Whether the user is in the test group. Evaluated on each call, since groups may load late. */
export const isInExperiment = {
  shortVersion: isInGroup(
    ExperimentId.onboardingShortVersion1410,
    OnboardingShortVersion1410ExperimentGroups.test,
  ),
  /** Introduces the AI scan with videos. */
  aiSkan: isInGroup(ExperimentId.onboardingAISkan1402, OnboardingAISkan1402ExperimentGroups.test),
  /** Leaves out some of the questions. */
  removal: isInGroup(ExperimentId.onbRemoval1367, OnbRemoval1367ExperimentGroups.test),
  alcohol: isInGroup(ExperimentId.onbAlcohol1363, OnbAlcohol1363ExperimentGroups.test),
  personalization: isInGroup(
    ExperimentId.personalization1377,
    Personalization1377ExperimentGroups.test,
  ),
  eatOut: isInGroup(ExperimentId.onbEatOut1353, OnbEatOut1353ExperimentGroups.test),
};
