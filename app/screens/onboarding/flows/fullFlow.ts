/*
 * Combines the page definitions with their keys and order into the full questionnaire. Experiments
 * and platform are read on each call, so pages created earlier don't follow a later change. Later
 * spreads win, which lets iOS replace `badEatingHabits`; spreading `false` adds nothing.
 */
import { isIOS } from '@/platform/os';
import { createPageMap } from '@/app/ui/pageEngine';
import { OnboardingPageKey } from '../constants/pageKeys';
import { graph } from './graph';
import { isInExperiment } from './isInExperiment';
import { bodyPages } from './questions/bodyPages';
import { eatingPages } from './questions/eatingPages';
import { lifestylePages, sweetTreats } from './questions/lifestylePages';
import { aiSkanPages, introPages } from './questions/introPages';

export const fullPages = { ...introPages, ...bodyPages, ...lifestylePages, ...eatingPages };

/** The pages of the full questionnaire, depending on the user's experiments. */
export const getOnboardingPages = () =>
  createPageMap(
    {
      ...fullPages,
      ...(isInExperiment.aiSkan() && aiSkanPages),
      ...(isIOS() && { badEatingHabits: sweetTreats }),
    },
    OnboardingPageKey,
    graph,
  );
