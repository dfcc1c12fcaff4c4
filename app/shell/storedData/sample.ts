import { type OnboardingData } from '@/app/screens/onboarding/answers/OnboardingData';
import { type useOnboardingDraft } from '@/app/screens/onboarding/useOnboardingDraft';
import * as Answers from '@/app/screens/onboarding/constants/answers';
import { OnboardingPageKey } from '@/app/screens/onboarding/constants/pageKeys';
import { type MealFormValues } from '@/app/screens/meal-edit/mealFormValues';
import { type ManualFormDraftProps } from '@/app/screens/meal-input/ManualEntry/useManualForm';
import { type saveMealDraft } from '@/app/screens/meal/mealDrafts';
import { type DraftKey } from '@/app/state/drafts';
import { PhysicalActivityKey } from '@/app/state/body/types';
import { FastingModeKey, FastingStatus, FastingTimerMode } from '@/app/state/fasting/types';
import { MealSlot } from '@/app/state/mealPlan/types';
import { mealState, type MealState } from '@/app/state/meals/mealState';
import {
  type Macros,
  MealDietaryTagStatus,
  MealDisplayMode,
  type MealRecord,
  MealScreenState,
  MealUnits,
} from '@/app/state/meals/types';
import { Root } from '@/app/state/root';
import { type SavedState } from '@/app/state/rootReducer';
import {
  Character,
  DietType,
  EatingStyle,
  FoodAllergy,
  Gender,
  StreakChallenge,
  ThemeName,
  UsageTarget,
} from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingDietaryRestriction,
  OnboardingEatingDisorder,
  OnboardingExerciseFrequency,
  OnboardingGender,
  OnboardingUnits,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import {
  type MealEditParams,
  MealEditScreenMode,
  MealInputDescribeMode,
  type MealInputEntryParams,
  MealInputEntryMode,
  type MealRouteParams,
  MealScreenMode,
  type RouteParams,
} from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';

/** Optional fields are required, too: a new field is a type error until it has a value here. */
type Full<Value> = Value extends readonly (infer Item)[]
  ? Full<Item>[]
  : Value extends object
    ? { [Key in keyof Value]-?: Full<Exclude<Value[Key], undefined>> }
    : Value;

const DAY = '2026-03-02';
const TIME = `${DAY} 12:30:00`;
const TIMESTAMP = 1_772_451_000_000;

const createEntitySlice = <Entry>(id: string, entry: Entry) => ({
  ids: [id],
  entities: { [id]: entry },
});

const macros = (kcal: number): Macros => ({
  kcal,
  protein: kcal / 10,
  carbs: kcal / 20,
  fats: kcal / 30,
  fiber: kcal / 60,
  sugar: kcal / 100,
  water: kcal / 200,
  sodium: kcal / 300,
});

const ingredient = {
  name: 'Lentils',
  units: MealUnits.ml,
  amount: 200,
  macrosPerUnit: macros(3),
  macrosTotal: macros(600),
};

const meal: Full<MealRecord> = {
  ...ingredient,
  id: 'soup',
  name: 'Soup',
  datetime: TIME,
  usefulness: 7,
  imgPath: '/meal/soup.jpg',
  imgThumbPath: '/meal/soup-thumb.jpg',
  amountPerServing: 100,
  displayMode: MealDisplayMode.serving,
  dietaryTags: [{ title: 'Vegetarian', status: MealDietaryTagStatus.verified }],
  ingredients: [ingredient],
};

const answers: Full<OnboardingData> = {
  gender: OnboardingGender.female,
  activityLevel: OnboardingActivityLevel.active,
  workouts: OnboardingWorkouts.sometimes,
  exercise: OnboardingExerciseFrequency.oneToThree,
  training: Answers.OnboardingTraining.cardio,
  stepGoal: 8000,
  before: Answers.OnboardingBefore.tried,
  motivation: [Answers.OnboardingMotivation.haveMoreEnergy],
  barrierDifficultiesFoodCravings: Answers.OnboardingBarrier.foodCravings,
  barrierDifficultiesStayingConsistent: Answers.OnboardingBarrier.busySchedule,
  barrierDifficultiesBiggestChallenge: Answers.OnboardingBarrier.lackOfSupport,
  achieve: UsageTarget.loseWeight,
  birthYear: 1990,
  units: OnboardingUnits.imperial,
  height: 171,
  weight: 81,
  targetWeight: 71,
  addBurnedCalories: true,
  speed: 0.4,
  trackNutrition: Answers.OnboardingTrackNutrition.days14,
  healthConditions: [Answers.OnboardingHealthConditions.highCholesterol],
  diabetes: Answers.OnboardingDiabetes.no,
  weightLossMedication: Answers.OnboardingWeightLossMedication.no,
  eatingDisorder: OnboardingEatingDisorder.no,
  trackMeals: Answers.OnboardingTrackMeals.everyMeal,
  fiberIntakeFrequency: Answers.OnboardingFiberIntakeFrequency.rarely,
  energyDipsFrequency: Answers.OnboardingEnergyDipsFrequency.daily,
  wakeRested: Answers.OnboardingWakeRested.often,
  dietAffectsSleep: Answers.OnboardingDietAffectsSleep.yes,
  goalApproach: Answers.OnboardingGoalApproach.inGroup,
  badEatingHabits: [Answers.OnboardingBadEatingHabits.iSnackTooOften],
  badEatingHabitsSweetFoodsHardToLimit: Answers.OnboardingBadEatingHabits.sodaIsMyBestFriend,
  badEatingHabitsHabitDescribesYouBest: Answers.OnboardingBadEatingHabits.iTendToOvereat,
  badEatingHabitsSituationHappensMostOften: Answers.OnboardingBadEatingHabits.myPortionsGetTooBig,
  badEatingHabitsAlcoholFrequency: Answers.OnboardingBadEatingHabits.iDrinkAlcoholSometimes,
  alcoholRegularity: Answers.OnboardingAlcoholRegularity.fewAMonth,
  alcoholAmount: Answers.OnboardingAlcoholAmount.oneDrink,
  dietType: DietType.lowCarb,
  foodPreferences: EatingStyle.vegan,
  allergies: [FoodAllergy.nuts],
  dietaryRestriction: [OnboardingDietaryRestriction.nutFree],
  eatADay: 4,
  triedFasting: Answers.OnboardingTriedFasting.noButSoundsCool,
  firstMealTime: `${DAY} 08:00:00`,
  lastMealTime: `${DAY} 19:00:00`,
  eatOut: Answers.OnboardingEatOut.sometimes,
  eatingOutChallenge: Answers.OnboardingEatingOutChallenge.portionsTooBig,
  calorieGuessing: Answers.OnboardingCalorieGuessing.hard,
  orderingStyle: Answers.OnboardingOrderingStyle.balance,
  weekends: OnboardingWeekends.fridaysSaturdays,
};

const planDay = {
  date: DAY,
  entries: [{ slot: MealSlot.lunch, dishId: 'mn_cod_quinoa', multiplier: 1.2 }],
};

/** The saved slices. Initial values would hide that a field isn't restored. */
export const slices: Full<SavedState> = {
  userProperties: {
    uuid: 'install',
    dataId: 'data',
    theme: ThemeName.dark,
    isMetric: false,
    calorieNorm: 1800,
    successfulScans: 3,
    dietType: DietType.custom,
    eatingStyle: EatingStyle.vegan,
    foodAllergies: [FoodAllergy.nuts, FoodAllergy.gluten],
    usageTarget: UsageTarget.loseWeight,
    character: Character.whisky,
    addBurnedCalories: true,
    customDietValues: { c: 0.5, p: 0.3, f: 0.2 },
    languageCode: 'pt_br',
    speechToTextLanguageCode: 'de',
    healthEnabled: true,
    viewedStoriesIdentifiers: ['sugar'],
    completedStreaksChallenges: [StreakChallenge.newYearOneDay],
    shownStreaksTooltips: [StreakChallenge.newYearSevenDays],
    goodPhotoModalWasShown: true,
    goodWeightPhotoModalWasShown: true,
    hasFastingAlreadyBeenStartedManually: true,
    isFastingOnboardingCompleted: true,
    newCharactersWasAnnounced: true,
    wellnessScreenWasShowed: true,
    wellnessSyncScreenWasShown: true,
    isVideoFullscreenTipShowed: true,
    speechToTextLanguageModalShown: true,
    mainScreenWasVisited: true,
    mainScreenLogButtonWasPressed: true,
    bigLogButtonModalWasShown: true,
    devShowAdvancedNutrients: true,
    devModeUnlocked: true,
    isProfileLost: true,
    onboardingData: answers,
    gender: Gender.female,
    birthYear: 1990,
    height: 171,
    weight: 81,
    targetWeight: 71,
    formerAim: { targetWeight: 75, weight: 85, replacedBy: 71 },
    saferGoalAnswer: { date: DAY, weight: 81, acceptedGoal: 1800 },
    activityLevel: OnboardingActivityLevel.active,
    workouts: OnboardingWorkouts.sometimes,
    speed: 0.4,
    weekends: OnboardingWeekends.fridaysSaturdays,
    firstMealTime: `${DAY} 08:00:00`,
    lastMealTime: `${DAY} 19:00:00`,
    completeOnboardingDate: TIME,
    healthLastSyncDate: TIME,
    healthSyncedUntil: '2026-03-02T11:30:00.000Z',
    lastGoalTooltipClosedDate: DAY,
    web2waveUserId: 'web',
    usedInstallTokens: ['token'],
  },
  root: Root.app,
  feedback: {
    firstLaunchDate: '2026-03-01T08:00:00.000Z',
    launchingCount: 5,
    reviewAfterDate: '2026-03-09T08:00:00.000Z',
    feedbackHasBeenSent: true,
    wasAndroidSystemReviewCalled: true,
    firstUserVersion: '1.2.3',
  },
  notifications: { isPermissionsWereRequested: true, isEnabled: true, receivedIds: ['lunch'] },
  challenge: {
    wasStarted: true,
    stepsCompleted: 2,
    availableAfterDate: '2026-03-03T08:00:00.000Z',
    isCompleted: true,
    isCongratulationsShown: true,
  },
  abTesting: createEntitySlice('experiment', {
    id: 'experiment',
    group: 'test',
    lastRemoteConfigValue: 'enabled',
  }),
  session: { lastActiveAt: TIMESTAMP, lastSessionStartedAt: TIMESTAMP - 60_000 },
  auth: {
    status: 'authenticated',
    isInitialized: true,
    lastEvent: 'SIGNED_IN',
    error: 'offline',
    sessionExpiresAt: TIMESTAMP / 1000,
    user: {
      id: 'ann',
      email: 'ann@example.com',
      displayName: 'Ann',
      avatarUrl: 'https://example.com/ann.png',
      phone: '555-0100',
      isAnonymous: false,
      role: 'authenticated',
      provider: 'email',
      providers: ['email'],
      lastSignInAt: '2026-03-02T11:30:00.000Z',
      emailConfirmedAt: '2026-03-01T11:30:00.000Z',
    },
  },
  weights: createEntitySlice(DAY, {
    date: DAY,
    value: 80.5,
    imgPath: '/weight/a.jpg',
    imgThumbPath: '/weight/a-thumb.jpg',
  }),
  fasting: {
    modeKey: FastingModeKey.twentyFour,
    startDate: TIMESTAMP,
    plannedEndDate: TIMESTAMP + 72_000_000,
    status: FastingStatus.fasting,
    timerMode: FastingTimerMode.timer,
  },
  fastingHistory: createEntitySlice('fast', {
    id: 'fast',
    modeKey: FastingModeKey.sixteenEight,
    fastingStartDate: TIMESTAMP - 57_600_000,
    fastingEndDate: TIMESTAMP,
    fastingDuration: 57_600_000,
  }),
  physicalActivities: createEntitySlice('run', {
    id: 'run',
    date: TIME,
    durationInMinutes: 30,
    caloriesBurned: 300,
    key: PhysicalActivityKey.running,
    title: 'Running',
    titleKey: 'running',
    fromHealthApp: true,
    startsAt: TIMESTAMP,
  }),
  steps: createEntitySlice(TIME, {
    date: TIME,
    count: 900,
    caloriesBurned: 45,
    startsAt: TIMESTAMP,
  }),
  water: createEntitySlice(DAY, {
    date: DAY,
    volumeGoal: 2400,
    totalVolume: 300,
    items: [{ id: 'glass', volume: 300, datetime: TIME }],
  }),
  mealsDiary: createEntitySlice(DAY, {
    date: DAY,
    macrosTotal: meal.macrosTotal,
    kcalNorm: 1800,
    burnedKcal: 345,
    meals: [meal],
  }),
  favoriteMeals: { meals: [meal] },
  mealPlan: {
    startDate: DAY,
    days: [planDay],
    dayBefore: { ...planDay, date: '2026-03-01' },
    regenerationsLeft: 1,
    isAccepted: true,
    loggedSlots: { [DAY]: [MealSlot.lunch] },
    loggedMeals: { [DAY]: { breakfast: ['a'], lunch: ['b'], dinner: ['c'], snack: ['d'] } },
  },
};

type SavedMealDraft = Parameters<typeof saveMealDraft>[1];
type ManualForm = NonNullable<Parameters<ManualFormDraftProps['onDraftChange']>[0]['form']>;
type Questionnaire = NonNullable<ReturnType<typeof useOnboardingDraft<string>>['draft']>;

const openMeal: Full<Omit<MealState, 'sheetInput'>> = {
  meal,
  mealScreenState: MealScreenState.edit,
  capturedAt: TIME,
  photo: '/meal/soup.jpg',
  photoThumb: '/meal/soup-thumb.jpg',
  barcode: { type: 'ean13', value: '4006381333931' },
  userDescription: 'Lentil soup',
  speechUserDescription: 'Soup of lentils',
  scanComment: 'No salt',
  failure: 'auth.connectionError',
  responseHistory: [{ meal, comment: 'More' }],
  lastRequest: { text: 'Lentil soup\nMore', languageCode: 'en' },
  ingredientIdsForDelete: [0],
  dietaryTagsNeedUpdate: true,
  isWholeServing: true,
};

const mealSheet: MealState['sheetInput'] = {
  draft: {
    name: 'Beans',
    units: MealUnits.ml,
    amount: 150,
    macros: macros(300),
    source: { ...ingredient, displayMode: MealDisplayMode.serving, amountPerServing: 50 },
    displayMode: MealDisplayMode.serving,
    amountPerServing: 50,
  } satisfies Full<MealFormValues>,
  sheet: {
    visit: 'Meal-1',
    mode: MealEditScreenMode.ingredient,
    ingredientIndex: 0,
  } satisfies Full<MealEditParams>,
};

const { analyze, manual, result, edit } = MealScreenMode;
const favourite = { fromFavoriteMealInputEntry: true, selectedDate: DAY };

const mealParams: Full<MealRouteParams>[] = [
  { mode: edit, mealId: 'soup', date: DAY, openEditorImmediately: true, ...favourite },
  { mode: analyze, selectedDate: DAY, photoUri: '/meal/soup.jpg' },
  { mode: analyze, selectedDate: DAY, barcode: openMeal.barcode },
  { mode: analyze, selectedDate: DAY, userDescription: 'Lentil soup' },
  { mode: analyze, selectedDate: DAY, speechUserDescription: 'Soup of lentils' },
  { mode: manual, meal },
  { mode: result, meal, ...favourite },
];

const openMeals = mealParams.map((params, index): [string, SavedMealDraft] => [
  `Meal-${index}`,
  { params: { ...params, keptAs: `Meal-${index}` }, resumed: mealState.getInitialState() },
]);

const questionnaire: Full<Questionnaire> = {
  pagesHistory: [OnboardingPageKey.intro, OnboardingPageKey.weight],
  answers,
  origin: 'full',
  id: 'first',
};

export const sampleDrafts = {
  meals: {
    ...Object.fromEntries(openMeals),
    edited: {
      params: { mode: manual, meal },
      resumed: { ...openMeal, sheetInput: mealSheet },
      logged: { id: 'soup', date: DAY },
    },
    corrected: {
      params: { mode: manual, meal },
      resumed: {
        ...mealState.getInitialState(),
        sheetInput: { comment: 'With bread', title: 'Soup' },
      },
    },
  } satisfies Record<string, SavedMealDraft>,
  entry: {
    mode: MealInputEntryMode.manual,
    describeMode: MealInputDescribeMode.text,
    selectedDate: DAY,
    description: 'Lentil soup',
    failedBarcode: '4006381333931',
    form: {
      name: 'Soup',
      portion: { mode: MealDisplayMode.serving, amount: 2, servingWeight: 150 },
      nutrition: { kcal: 600, carbs: 60, protein: 30, fats: 20 },
    } satisfies Full<ManualForm>,
  } satisfies Full<MealInputEntryParams>,
  activity: 'An hour of chess',
  weighing: {
    weightId: DAY,
    resumed: { day: DAY, kilograms: 80.5, photo: '/weight/a.jpg' },
  } satisfies Full<RouteParams[typeof NavigatorScreens.LogWeight]>,
  signIn: {
    email: 'ann@example.com',
    source: 'settings',
    resendIn: 30,
  } satisfies Full<RouteParams[typeof NavigatorScreens.EnterOTP]>,
  questionnaire,
  webQuestionnaire: questionnaire,
} satisfies Record<DraftKey, unknown>;
