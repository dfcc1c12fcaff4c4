import { isIOS } from '@/platform/os';
import { createPageMap } from '@/app/ui/pageEngine';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { graph } from './graph';
import { inTest } from './inTest';
import { body } from './pages/body';
import { eating } from './pages/eating';
import { lifestyle, sweetTreats } from './pages/lifestyle';
import { aiSkanPages, opening } from './pages/opening';

export const fullPages = { ...opening, ...body, ...lifestyle, ...eating };

/** The whole questionnaire, as the experiments of this moment have it. */
export const getOnboardingPages = () =>
  createPageMap(
    {
      ...fullPages,
      ...(inTest.aiSkan() && aiSkanPages),
      ...(isIOS() && { badEatingHabits: sweetTreats }),
    },
    OnboardingPageKey,
    graph,
  );
