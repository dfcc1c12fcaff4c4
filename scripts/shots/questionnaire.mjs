import { readFileSync } from 'node:fs';
import { ROOT } from '../lib/install.mjs';

const CONSTANTS_FOLDER = `${ROOT}app/screens/onboarding/constants/`;
const AI_SKAN = { id: '[280] Onboarding AI Skan', group: 'Test1_Onboarding_AI_Skan' };
const SHORT = { id: '[300] Onboarding Short Version', group: 'Test1_Onboarding_Short' };

const ANSWERS_SHOWN = 900;

/** Opens a page of the onboarding, with the given experiments enabled. */
async function openPage(page, name, groups = []) {
  await page.evaluate(memberships => {
    const { dispatch } = globalThis.__dovu;
    dispatch({ type: 'abTesting/removeAll' });
    for (const payload of memberships) dispatch({ type: 'abTesting/upsertOne', payload });
    dispatch({ type: 'root/update', payload: 'onboarding' });
  }, groups);
  // Pages can only be opened once the onboarding is mounted.
  await page.waitForFunction(() => globalThis.__dovu.getRoute() === 'trivelon.onboarding');
  await page.evaluate(
    shown =>
      globalThis.__dovu.navigate('ONBOARDING_STACK', {
        screen: 'trivelon.onboarding',
        params: { page: shown },
      }),
    name,
  );
}

const readNames = file =>
  [...readFileSync(CONSTANTS_FOLDER + file, 'utf8').matchAll(/^ {2}(\w+):/gm)].map(
    ([, name]) => name,
  );

async function simulateIOS(page) {
  await page.evaluate(() => void (globalThis.__dovu.playsIPhone = true));
}

/** All pages of the onboarding, with the variants for experiments and iOS. */
export const questionnaire = [
  ...readNames('pageKeys.ts').map(name => ({
    name: `questionnaire.${name}`,
    open: page => openPage(page, name),
    wait: ANSWERS_SHOWN,
  })),
  {
    name: 'questionnaire.badEatingHabits.iPhone',
    open: page => simulateIOS(page).then(() => openPage(page, 'badEatingHabits')),
    wait: ANSWERS_SHOWN,
  },
  ...['intro', 'longTerm', 'weAreHere'].map(name => ({
    name: `questionnaire.${name}.aiSkan`,
    open: page => openPage(page, name, [AI_SKAN]),
    wait: ANSWERS_SHOWN,
  })),
  ...readNames('shortPageKeys.ts').map(name => ({
    name: `questionnaire.short.${name}`,
    open: page => openPage(page, name, [SHORT]),
    wait: ANSWERS_SHOWN,
  })),
];
