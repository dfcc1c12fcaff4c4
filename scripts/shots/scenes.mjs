import { readFileSync } from 'node:fs';
import { dayKey, sampleDays } from './sampleDiary.mjs';

const HOUR_MS = 3_600_000;

const dispatch = (page, type, payload) =>
  page.evaluate(action => globalThis.__dovu.dispatch(action), { type, payload });

const navigate = (page, name, params) =>
  page.evaluate(route => globalThis.__dovu.navigate(...route), [name, params]);

/** Fills the store with four weeks of sample data. */
export async function fillStore(page, dishNames) {
  // Before the profile, because the first weight entry overwrites the weight in the profile.
  for (let daysAgo = 0; daysAgo < 24; daysAgo += 2) {
    const value = 63.4 + daysAgo / 5 + (daysAgo % 3) / 10;
    await dispatch(page, 'weights/upsertOne', { date: dayKey(daysAgo), value });
  }
  await dispatch(page, 'userProperties/update', {
    gender: 'female',
    birthYear: 1992,
    height: 168,
    weight: 68,
    targetWeight: 62,
    calorieNorm: 2100,
    speed: 0.5,
    usageTarget: 'lose weight',
    activityLevel: 'Low active',
    firstMealTime: `${dayKey()} 08:00:00`,
    lastMealTime: `${dayKey()} 19:30:00`,
    isFastingOnboardingCompleted: true,
    wellnessSyncScreenWasShown: true,
    mainScreenLogButtonWasPressed: true,
    bigLogButtonModalWasShown: true,
    goodPhotoModalWasShown: true,
    speechToTextLanguageModalShown: true,
    mainScreenWasVisited: true,
    newCharactersWasAnnounced: true,
  });
  await dispatch(page, 'mealsDiary/upsertMany', sampleDays(28, dishNames));
  await dispatch(page, 'water/addWater', {
    date: dayKey(),
    waterItem: { id: 'glass', volume: 750, datetime: `${dayKey()} 09:00:00` },
  });
  const endTime = new Date(`${dayKey(1)} 12:30:00`).getTime();
  const duration = 16.5 * HOUR_MS;
  await dispatch(page, 'fastingHistory/addOne', {
    id: 'night',
    modeKey: '16:8',
    fastingDuration: duration,
    fastingStartDate: endTime - duration,
    fastingEndDate: endTime,
  });
  // The keys are Health Connect's numbers for running and yoga.
  const run = { key: 56, title: 'Morning run', fromHealthApp: true, caloriesBurned: 490 };
  await dispatch(page, 'physicalActivities/upsertMany', [
    { ...run, id: 'run', date: `${dayKey()} 07:10:00`, durationInMinutes: 42 },
    {
      id: 'yoga',
      date: `${dayKey()} 06:10:00`,
      key: 83,
      caloriesBurned: 175,
      durationInMinutes: 30,
    },
  ]);
  await dispatch(page, 'steps/upsertMany', [
    { date: `${dayKey()} 07:00:00`, count: 6240, caloriesBurned: 312 },
  ]);
  await dispatch(page, 'root/update', 'app');
  await page.waitForTimeout(500);
}

const { meals: todaysMeals } = sampleDays(1)[0];

/** Params of the routes that require some. */
const PARAMS = {
  'trivelon.enterOTP': { email: 'ada@example.com' },
  'trivelon.cams.weight': {},
  'trivelon.fixResult': { title: todaysMeals[2].name },
  'trivelon.share': {
    openedFrom: 'log',
    type: 'scannedFood',
    mealData: todaysMeals[2],
    trigger: 'button',
  },
  'trivelon.fasting.result': { fastingHistoryId: 'night' },
  'trivelon.wellness.storiesInner': { storyId: 'sugar' },
  'trivelon.yoga.player': { key: 'warmUp' },
  'trivelon.yoga.course.inner': { key: 'warmUp' },
  'trivelon.main.streak': { from: 'button' },
  'trivelon.statistics': { openedFrom: 'settings' },
  'trivelon.meal': { mode: 'edit', mealId: todaysMeals[2].id, date: dayKey() },
  'trivelon.updateRequest': { isHardUpdate: 'false' },
};

// npm runs scripts in the project folder. Playwright can't load `import.meta` here.
const routes = readFileSync('app/ui/navigation/routes.ts', 'utf8');

/** Tabs, the onboarding, and screens that need more than a route to open. */
const NOT_OPENED = new Set([
  ...['Main', 'Fasting', 'Weight', 'Wellness', 'MealEdit', 'DevMenu', 'DevGallery'],
  ...['MealPlanPreview', 'Onboarding', 'OnboardingMini', 'OnboardingLanguage', 'SocialPromise'],
]);

/** All routes that can be opened by name, so that new screens are included automatically. */
const ROUTES = [...routes.matchAll(/^ {2}(\w+): '((?:trivelon|dev)\..+)',$/gm)]
  .filter(([, key]) => !NOT_OPENED.has(key))
  .map(([, , name]) => name);

const GALLERY = [
  'buttons',
  'selection',
  'texts',
  'pickers',
  'charts',
  'stories',
  'icons',
  'fields',
  'list',
  'moving',
];

const galleryPage = (name, theme = 'light') => ({
  name: `gallery.${name}.${theme}`,
  open: page => navigate(page, 'dev.gallery', { page: name, theme }),
});

/** Overlays in the gallery, by the names of their buttons. */
const OVERLAYS = ['BaseModal', 'Alert', 'Toast', 'Error toast', 'ContextMenu', 'DevPasswordModal'];

const overlay = name => ({
  name: `gallery.${name}`,
  async open(page) {
    await navigate(page, 'dev.gallery', { page: 'overlays' });
    await page.getByRole('button', { name, exact: true }).click();
  },
});

const route = name => ({ name, open: page => navigate(page, name, PARAMS[name]) });

const tab = (name, stack, screen) => ({
  name,
  open: page => navigate(page, 'tabbar.home', { screen: stack, params: { screen } }),
});

/** The editor only opens over a meal. */
const mealEdit = {
  name: 'trivelon.mealEdit',
  open: page =>
    navigate(page, 'trivelon.meal', { ...PARAMS['trivelon.meal'], openEditorImmediately: true }),
};

/** The dish is part of a plan, which is created when the meal plan opens. */
const mealPlanPreview = {
  name: 'trivelon.mealPlanPreview',
  async open(page) {
    await navigate(page, 'trivelon.mealPlan');
    await page.waitForTimeout(500);
    await navigate(page, 'trivelon.mealPlanPreview', {
      date: dayKey(),
      slot: 'lunch',
      source: 'mealPlan',
    });
  },
};

const macronutrients = {
  name: 'settings.macronutrients',
  async open(page) {
    await navigate(page, 'trivelon.settings.nutritionGoals');
    await page.getByRole('button', { name: '30%' }).click();
  },
};

/** All screens, overlays and gallery pages. `open` shows one after a reload. */
export const scenes = [
  { name: 'home', open: async () => {}, wait: 1500 },
  tab('fasting', 'FASTING_STACK', 'trivelon.fasting'),
  tab('weight', 'WEIGHT_STACK', 'trivelon.weight'),
  tab('wellness', 'WELLNESS_STACK', 'trivelon.wellness'),
  ...ROUTES.map(route),
  mealEdit,
  mealPlanPreview,
  macronutrients,
  ...GALLERY.map(name => galleryPage(name)),
  galleryPage('framework', 'dev'),
  ...OVERLAYS.map(overlay),
];

const findScene = name => scenes.find(scene => scene.name === name);

const runningFast = {
  name: 'fasting.running',
  async open(page) {
    const startDate = Date.now() - 10.5 * HOUR_MS;
    const plannedEndDate = startDate + 16 * HOUR_MS;
    await dispatch(page, 'fasting/update', { status: 'fasting', startDate, plannedEndDate });
    await findScene('fasting').open(page);
  },
};

export const readmeScenes = [
  findScene('home'),
  findScene('trivelon.mealPlan'),
  runningFast,
  findScene('weight'),
  findScene('wellness'),
];
