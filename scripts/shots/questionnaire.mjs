import { readFileSync } from 'node:fs';
import { ROOT } from '../lib/install.mjs';

const PAGE_KEYS = `${ROOT}app/screens/onboarding/vocabulary/pageKeys.ts`;
const AI_SKAN = { id: '[280] Onboarding AI Skan', group: 'Test1_Onboarding_AI_Skan' };

const ANSWERS_SHOWN = 900;

/** Opens a page of the questionnaire as if somebody had come that far. */
async function openPage(page, name, groups = []) {
  await page.evaluate(
    ([shown, memberships]) => {
      const { dispatch, navigate } = globalThis.__dovu;
      dispatch({ type: 'abTesting/removeAll' });
      for (const payload of memberships) dispatch({ type: 'abTesting/upsertOne', payload });
      dispatch({ type: 'root/update', payload: 'onboarding' });
      const params = { page: shown };
      navigate('ONBOARDING_STACK', { screen: 'trivelon.onboarding', params });
    },
    [name, groups],
  );
}

const names = [...readFileSync(PAGE_KEYS, 'utf8').matchAll(/^ {2}(\w+):/gm)].map(
  ([, name]) => name,
);

/** Every page of the questionnaire, and those that an experiment has instead. */
export const questionnaire = [
  ...names.map(name => ({
    name: `questionnaire.${name}`,
    open: page => openPage(page, name),
    wait: ANSWERS_SHOWN,
  })),
  ...['intro', 'longTerm', 'weAreHere'].map(name => ({
    name: `questionnaire.${name}.aiSkan`,
    open: page => openPage(page, name, [AI_SKAN]),
    wait: ANSWERS_SHOWN,
  })),
];
