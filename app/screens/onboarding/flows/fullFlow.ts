import { isIOS } from '@/platform/os';
import { createPageMap } from '@/app/ui/pageEngine';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { graph } from './graph';
import { isInExperiment } from './isInExperiment';
import { body } from './questions/body';
import { eating } from './questions/eating';
import { lifestyle, sweetTreats } from './questions/lifestyle';
import { aiSkanPages, opening } from './questions/opening';

export const fullPages = { ...opening, ...body, ...lifestyle, ...eating };

/** The whole questionnaire, as the experiments of this moment have it. */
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
