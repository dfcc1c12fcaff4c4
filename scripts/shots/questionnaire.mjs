import { readFileSync } from 'node:fs';
import { ROOT } from '../lib/install.mjs';

const CONSTANTS_FOLDER = `${ROOT}app/screens/onboarding/constants/`;
const AI_SKAN = { id: '[280] Onboarding AI Skan', group: 'Test1_Onboarding_AI_Skan' };
const SHORT_VERSION = { id: '[300] Onboarding Short Version', group: 'Test1_Onboarding_Short' };

const ANSWERS_ANIMATION_MS = 900;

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
    pageName =>
      globalThis.__dovu.navigate('ONBOARDING_STACK', {
        screen: 'trivelon.onboarding',
        params: { page: pageName },
      }),
    name,
  );
}

const readPageNames = file =>
  [...readFileSync(CONSTANTS_FOLDER + file, 'utf8').matchAll(/^ {2}(\w+):/gm)].map(
    ([, name]) => name,
  );

async function simulateIOS(page) {
  await page.evaluate(() => void (globalThis.__dovu.playsIPhone = true));
}

/** All pages of the onboarding, with the variants for experiments and iOS. */
export const questionnaire = [
  ...readPageNames('pageKeys.ts').map(name => ({
    name: `questionnaire.${name}`,
    open: page => openPage(page, name),
    wait: ANSWERS_ANIMATION_MS,
  })),
  {
    name: 'questionnaire.badEatingHabits.iPhone',
    open: page => simulateIOS(page).then(() => openPage(page, 'badEatingHabits')),
    wait: ANSWERS_ANIMATION_MS,
  },
  ...['intro', 'longTerm', 'weAreHere'].map(name => ({
    name: `questionnaire.${name}.aiSkan`,
    open: page => openPage(page, name, [AI_SKAN]),
    wait: ANSWERS_ANIMATION_MS,
  })),
  ...readPageNames('shortPageKeys.ts').map(name => ({
    name: `questionnaire.short.${name}`,
    open: page => openPage(page, name, [SHORT_VERSION]),
    wait: ANSWERS_ANIMATION_MS,
  })),
];
