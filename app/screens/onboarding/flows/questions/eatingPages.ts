/*
 * Defines the onboarding pages about diet, allergies, meal times, eating out and cheat meals,
 * together with the closing pages for notifications, the personal plan and the review. Most are
 * selection questions described by a set of stored values and translation keys. The weekdays and
 * personal plan pages instead convert all collected answers into the input of the calorie goal and
 * show results based on it. The notification page also changes app state: it requests the
 * permission and saves the outcome in the store before the flow moves on.
 */
import dayjs from 'dayjs';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Notifications } from '@/framework/notifications/Notifications';
import { PBRedux } from '@/framework/redux/PBRedux';
import { Images } from '@/app/assets/images';
import { WeightDirection } from '@/app/state/formulas/weightDirection';
import { getPlannedWeightDirection } from '@/app/state/formulas/nutritionFormulas';
import { ALLERGENS } from '@/app/state/meals/allergens';
import { store } from '@/app/state/store';
import { DietType, EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';
import {
  onboardingDietTypeEmoji,
  onboardingFoodPreferencesEmoji,
} from '@/app/state/userProperties/foodEmoji';
import {
  OnboardingDietaryRestriction,
  OnboardingWeekends,
} from '@/app/state/userProperties/onboardingAnswers';
import { fridayAndSaturday, fridayToSunday, saturdayAndSunday } from '@/app/ui/animations';
import { OnboardingPageWheelPicker, OnboardingWheelPickerMode } from '@/app/ui/pageEngine';
import { toCalorieGoalInput } from '@/app/screens/onboarding/answers/toCalorieGoalInput';
import { OnboardingPageMagic } from '@/app/screens/onboarding/pages/OnboardingPageMagic';
import { OnboardingPageMealOfTheDay } from '@/app/screens/onboarding/pages/OnboardingPageMealOfTheDay';
import { OnboardingPageReview } from '@/app/screens/onboarding/pages/OnboardingPageReview';
import { OnboardingPageWithBottomImage } from '@/app/screens/onboarding/pages/OnboardingPageWithBottomImage';
import { OnboardingPageWithImage } from '@/app/screens/onboarding/pages/OnboardingPageWithImage';
import { OnboardingPagePersonalPlan } from '@/app/screens/onboarding/pages/plan/OnboardingPagePersonalPlan';
import {
  OnboardingCalorieGuessing,
  OnboardingDiabetes,
  OnboardingEatingOutChallenge,
  OnboardingEatOut,
  OnboardingOrderingStyle,
  OnboardingTriedFasting,
} from '@/app/screens/onboarding/constants/answers';
import {
  onboardingCalorieGuessingEmoji,
  onboardingEatingOutChallengeEmoji,
  onboardingOrderingStyleEmoji,
  onboardingWeekendsEmoji,
} from '@/app/screens/onboarding/constants/emoji';
import { OnboardingPageKey } from '@/app/screens/onboarding/constants/pageKeys';
import { isInExperiment } from '../isInExperiment';
import { getDescriptionKey, multipleQuestion, page, question, infoPage } from '../question';

/**
 * Takes custom out, so it isn't offered as an answer. The remaining diets are displayed in the
 * order in which DietType lists them.
 */
const { custom, ...diets } = DietType;
/**
 * Starts from the reduced set above, so custom is missing here too. Used for the personalization
 * experiment.
 */
const { vegetarian, ...nonVegetarianDiets } = diets;

/**
 * The Record type requires an illustration for each answer, so a new answer can't be added without
 * one. The two answers that name no days fall back to Saturday and Sunday.
 */
const WEEKEND_ILLUSTRATIONS: Record<OnboardingWeekends, typeof saturdayAndSunday> = {
  [OnboardingWeekends.saturdaysSundays]: saturdayAndSunday,
  [OnboardingWeekends.fridaysSaturdaysSundays]: fridayToSunday,
  [OnboardingWeekends.fridaysSaturdays]: fridayAndSaturday,
  [OnboardingWeekends.noIdRatherNot]: saturdayAndSunday,
  [OnboardingWeekends.notSureMaybe]: saturdayAndSunday,
};

/**
 * The constant assertion keeps the exact key strings in the type, which the typed translation
 * function needs. A plain string type would lose them.
 */
const WEEKEND_DESCRIPTION_KEYS = {
  [WeightDirection.lose]: 'onboarding.pagesUpdated.weekdays.description',
  [WeightDirection.keep]: 'onboarding.pagesUpdated.weekdays.keepingDescription',
  [WeightDirection.gain]: 'onboarding.pagesUpdated.weekdays.gainingDescription',
} as const;

/**
 * Turns the permission request into a yes or no: a fulfilled promise counts as enabled, a rejected
 * one as not enabled. As the rejection is handled here, a refusal doesn't reach the caller as an
 * error and can't stop the questionnaire.
 */
async function requestNotificationPermission() {
  const showSettingsAlert = false;
  const isEnabled = await Notifications.permission.checkAndRequestIfNeeded(showSettingsAlert).then(
    () => true,
    () => false,
  );
  // The request is recorded as made in both cases, so a refusal can be told apart from never
  // having been asked. The store is used directly because this runs outside of a component, where
  // hooks aren't available.
  store.dispatch(
    PBRedux.Actions.Notifications.update({ isEnabled, isPermissionsWereRequested: true }),
  );
}

/**
 * Formats with 24 hours and leading zeros, so half past seven in the evening becomes 19:30.
 */
const formatTimeOfDay = (time?: string) => dayjs(time).format('HH:mm');

/**
 * A factory, so that the same page can be used in several places with its meal times tracked under
 * different keys. It sets no dataKey because it concerns two answers, firstMealTime and
 * lastMealTime, which is also why the mini flow maps both of them to one page.
 */
export const createMealTimesPage = (pageKey: string) =>
  page({
    Component: OnboardingPageMealOfTheDay,
    getComponentProps: (_, t) => ({ title: t('onboarding.pagesUpdated.mealRouting.title') }),
    bottomButton: {
      // Uses the events object handed over by the page engine instead of a fixed import. The
      // unused third parameter has to stay, since the arguments are matched by position.
      onPress(next, { firstMealTime, lastMealTime }, _, events) {
        events.action(pageKey, {
          firstMeal: formatTimeOfDay(firstMealTime),
          lastMeal: formatTimeOfDay(lastMealTime),
        });
        next();
      },
    },
  });

/**
 * The result of describe is a key below the prefix of the question. For dietType, an answer named
 * classic would have its title under classic.title and its description under classic.description,
 * or under classicDescription in the personalization experiment. In allergies, the name and the
 * stored value of each allergen are the same, so the translations must be keyed by the stored
 * values. Its none option comes first and deselects all others, as it does in dietaryRestriction.
 */
export const eatingPages = {
  dietType: question({
    dataKey: 'dietType',
    descriptionKey: 'onboarding.pagesUpdated.dietType.description',
    answers: diets,
    describe: getDescriptionKey,
    // Without the vegetarian diet, which is an answer on the next page in this experiment.
    getExperimentOverrides: () =>
      isInExperiment.personalization()
        ? { answers: nonVegetarianDiets, describe: name => `${name}Description` }
        : undefined,
    emoji: onboardingDietTypeEmoji,
    userProperty: 'diet',
  }),

  foodPreferences: question({
    dataKey: 'foodPreferences',
    keyPrefix: 'foodPreferences.eatingStyle',
    titleKey: 'foodPreferences.eatingStyle.whatsYourEatingStyle',
    answers: {
      Everything: EatingStyle.everything,
      Pescatarian: EatingStyle.pescatarian,
      Vegetarian: EatingStyle.vegetarian,
      Vegan: EatingStyle.vegan,
    },
    emoji: onboardingFoodPreferencesEmoji,
    userProperty: 'eatingStyle',
  }),

  allergies: multipleQuestion({
    dataKey: 'allergies',
    keyPrefix: 'foodPreferences.allergies',
    titleKey: 'foodPreferences.allergies.anyAllergies',
    descriptionKey: 'foodPreferences.allergies.selectAllThatApply',
    answers: {
      none: FoodAllergy.none,
      ...Object.fromEntries(ALLERGENS.map(allergen => [allergen, allergen])),
    },
    none: FoodAllergy.none,
    userProperty: 'foodAllergies',
  }),

  dietaryRestriction: multipleQuestion({
    dataKey: 'dietaryRestriction',
    answers: OnboardingDietaryRestriction,
    none: OnboardingDietaryRestriction.none,
  }),

  clock: infoPage(OnboardingPageWithBottomImage, 'clock', Images.onboarding.clock),

  countMeals: page({
    dataKey: 'eatADay',
    Component: OnboardingPageWheelPicker,
    // The answer is stored as eatADay, not under the page name. The range starts at 1, so no meals
    // at all can't be selected.
    getComponentProps: (_, t) => ({
      title: t('onboarding.pagesUpdated.countMeals.title'),
      mode: OnboardingWheelPickerMode.number,
      minValue: 1,
      maxValue: 10,
      defaultValue: 3,
    }),
    bottomButton: {},
  }),

  fasting: question({
    dataKey: 'triedFasting',
    keyPrefix: 'onboarding.pagesUpdated.fasting',
    answers: OnboardingTriedFasting,
  }),

  mealRouting: createMealTimesPage(OnboardingPageKey.mealRouting),

  where: question({
    dataKey: 'eatOut',
    keyPrefix: 'onboarding.pagesUpdated.where',
    answers: OnboardingEatOut,
  }),

  eatingOutChallenge: question({
    dataKey: 'eatingOutChallenge',
    keyPrefix: 'eatingOutChallenge',
    answers: OnboardingEatingOutChallenge,
    emoji: onboardingEatingOutChallengeEmoji,
  }),

  calorieGuessing: question({
    dataKey: 'calorieGuessing',
    keyPrefix: 'calorieGuessing',
    answers: OnboardingCalorieGuessing,
    emoji: onboardingCalorieGuessingEmoji,
  }),

  orderingStyle: question({
    dataKey: 'orderingStyle',
    keyPrefix: 'orderingStyle',
    answers: OnboardingOrderingStyle,
    emoji: onboardingOrderingStyleEmoji,
  }),

  notification: infoPage(OnboardingPageWithImage, 'notification', Images.onboarding.notifications, {
    titleKey: 'onboarding.pagesUpdated.notification.allowNotifications',
    // Waiting here keeps the page open while the system dialog is shown. The flow continues after
    // a refusal too, because requestNotificationPermission turns it into a stored value.
    async onPress(next) {
      await requestNotificationPermission();
      next();
    },
  }),

  magic: page({
    Component: OnboardingPageMagic,
    canGoBack: false,
    // Tracked as a page of the full questionnaire, even if the user started on the website.
    analyticEvents: AnalyticsEvents.Onboarding,
  }),

  personalPlan: page({
    Component: OnboardingPagePersonalPlan,
    // The goal is calculated from the answers as they are when the page is shown. A missing
    // diabetes answer compares as false, just like any answer other than type 2.
    getComponentProps: answers => ({
      goalInput: toCalorieGoalInput(answers),
      units: answers.units,
      hasType2Diabetes: answers.diabetes === OnboardingDiabetes.type2,
    }),
    canGoBack: false,
    bottomButton: { titleKey: 'onboarding.pagesUpdated.personalPlan.letsGetStarted' },
  }),

  review: page({
    Component: OnboardingPageReview,
    getComponentProps: () => ({ tracksAfterRating: true }),
    bottomButton: {},
  }),

  cheatMeal: question({
    dataKey: 'weekends',
    keyPrefix: 'onboarding.pagesUpdated.cheatMeal',
    descriptionKey: 'onboarding.pagesUpdated.cheatMeal.description',
    answers: OnboardingWeekends,
    emoji: onboardingWeekendsEmoji,
    canAlignBottom: false,
  }),

  weekdays: page({
    Component: OnboardingPageWithImage,
    // The text follows the direction of the calculated plan rather than the raw goal answer, and
    // the picture follows the chosen days. With a plan to lose weight and Fridays and Saturdays
    // selected, the page shows the standard description with the fridayAndSaturday illustration.
    // Without an answer, the picture is the one for Saturdays and Sundays.
    getComponentProps: (answers, t) => ({
      title: t('onboarding.pagesUpdated.weekdays.title'),
      description: t(
        WEEKEND_DESCRIPTION_KEYS[getPlannedWeightDirection(toCalorieGoalInput(answers))],
      ),
      image: WEEKEND_ILLUSTRATIONS[answers.weekends ?? OnboardingWeekends.saturdaysSundays],
    }),
    bottomButton: { titleKey: 'onboarding.pagesUpdated.weekdays.cool' },
  }),
};
