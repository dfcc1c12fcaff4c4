/*
 * Defines the onboarding pages about the weight goal, body measurements, pace, burned calories and
 * health data. The pages receive the answers collected so far, and several derive their limits,
 * defaults or wording from them, so the goal and the units should be known before the pages that
 * read them. Plain choices are built with the question helper, wheel pickers and custom screens
 * with the page builder. Where a button has its own handler, that handler does its tracking or
 * permission work first and then calls next to move on.
 */
import { AnalyticsWellnessAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isAndroid, isIOS } from '@/platform/os';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { guidance } from '@/app/ui/animations';
import { OnboardingPageWheelPicker, OnboardingWheelPickerMode } from '@/app/ui/pageEngine';
import { AGE_MAX, AGE_MIN, HEIGHT_MAX, HEIGHT_MIN, WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers';
import { HealthSync } from '@/app/screens/wellness';
import { getDefaultHeight, getDefaultWeight } from '@/app/screens/onboarding/answers/defaults';
import { getTrackNutritionWeightLabel } from '@/app/screens/onboarding/answers/getTrackNutritionWeightLabel';
import { type OnboardingData } from '@/app/screens/onboarding/answers/OnboardingData';
import { getTargetRange } from '@/app/screens/onboarding/answers/normalizeAnswers';
import { OnboardingAddCalories } from '@/app/screens/onboarding/pages/OnboardingAddCalories';
import { OnboardingHealthData } from '@/app/screens/onboarding/pages/OnboardingHealthData';
import { OnboardingPageNotice } from '@/app/screens/onboarding/pages/OnboardingPageNotice';
import { OnboardingPageWithBottomImage } from '@/app/screens/onboarding/pages/OnboardingPageWithBottomImage';
import { OnboardingPageSpeed } from '@/app/screens/onboarding/pages/speed/OnboardingPageSpeed';
import { OnboardingTrackNutrition } from '@/app/screens/onboarding/constants/answers';
import { onboardingTrackNutritionEmoji } from '@/app/screens/onboarding/constants/emoji';
import { getDescriptionKey, page, question } from '../question';

/**
 * Missing units count as metric, because only an explicit imperial answer is excluded.
 */
const isMetric = ({ units }: OnboardingData) => units !== OnboardingUnits.imperial;

/**
 * Keys such as goal, birthday and targetWeight are also the page names in the mini flow's table,
 * and they can differ from the dataKey under which the answer is stored: goal is stored as
 * achieve, and birthday as birthYear.
 */
export const bodyPages = {
  goal: question({
    dataKey: 'achieve',
    keyPrefix: 'onboarding.pagesUpdated.goal',
    answers: {
      loseWeight: UsageTarget.loseWeight,
      maintainCurrentWeight: UsageTarget.maintainCurrentWeight,
      gainWeight: UsageTarget.gainWeight,
    },
    userProperty: 'goal',
  }),

  birthday: page({
    dataKey: 'birthYear',
    Component: OnboardingPageWheelPicker,
    // Runs when the props are requested rather than when the module loads, so the range follows
    // the current year.
    getComponentProps(_, t) {
      // The picker works with years of birth, not ages, so the limits swap: the highest age gives
      // the lowest year. In 2030, the wheel would start at 2003, which is 2030 minus 27.
      const year = new Date().getFullYear();
      return {
        title: t('onboarding.pagesUpdated.birthday.title'),
        description: t('onboarding.pagesUpdated.birthday.description'),
        mode: OnboardingWheelPickerMode.number,
        minValue: year - AGE_MAX,
        maxValue: year - AGE_MIN,
        defaultValue: year - 27,
      };
    },
    bottomButton: {
      // The userProperty option exists only for selection questions, so this wheel page reports
      // its value itself. Doing it on the button press sends the confirmed year, not each year the
      // wheel passes.
      onPress(next, { birthYear = '' }) {
        AnalyticsEvents.setUserProperties({ birth_year: birthYear });
        next();
      },
    },
  }),

  units: question({
    dataKey: 'units',
    descriptionKey: 'onboarding.pagesUpdated.units.description',
    answers: OnboardingUnits,
  }),

  height: page({
    dataKey: 'height',
    Component: OnboardingPageWheelPicker,
    // The limits are fixed, while the default is worked out from the earlier answers.
    getComponentProps: (answers, t) => ({
      title: t('onboarding.pagesUpdated.height.title'),
      description: t('onboarding.pagesUpdated.height.description'),
      mode: OnboardingWheelPickerMode.height,
      minValue: HEIGHT_MIN,
      maxValue: HEIGHT_MAX,
      defaultValue: getDefaultHeight(answers),
    }),
    bottomButton: {},
  }),

  weight: page({
    dataKey: 'weight',
    Component: OnboardingPageWheelPicker,
    getComponentProps: (answers, t) => ({
      title: t('onboarding.pagesUpdated.weight.title'),
      description: t('onboarding.pagesUpdated.weight.description'),
      mode: OnboardingWheelPickerMode.weight,
      minValue: WEIGHT_MIN,
      maxValue: WEIGHT_MAX,
      defaultValue: getDefaultWeight(answers),
    }),
    bottomButton: {},
  }),

  targetWeight: page({
    dataKey: 'targetWeight',
    Component: OnboardingPageWheelPicker,
    // Sets no limits of its own, unlike the weight page, because the allowed target depends on
    // earlier answers. The range is spread last, so a title or description returned by
    // getTargetRange would replace the one above.
    getComponentProps: (answers, t) => ({
      title: t('onboarding.pagesUpdated.targetWeight.title'),
      description: t('onboarding.pagesUpdated.targetWeight.description'),
      ...getTargetRange(answers),
    }),
    bottomButton: {},
  }),

  greatGoal: page({
    Component: OnboardingPageNotice,
    getComponentProps(answers, t) {
      // A missing target falls back to the current weight, so the difference below becomes 0
      // instead of NaN.
      const { achieve, weight = 0, targetWeight = weight } = answers;
      const direction = getWeightDirection(achieve);
      // Shows the amount to change, or the weight itself if it should stay the same. Going from 80
      // to 72 gives 8, and from 60 to 65 gives 5, since the sign is dropped and the title already
      // names the direction. Keeping 80 gives 80.
      const kilograms =
        direction === WeightDirection.keep ? weight : Math.abs(weight - targetWeight);
      // The direction is part of the title's key, so each value of WeightDirection needs its own
      // translation. The non-breaking space keeps the number and its unit on the same line; only
      // the first space in the formatted weight is replaced.
      return {
        title: t(`onboarding.pagesUpdated.greatGoal.titles.${direction}`, {
          value: WeightUtils.formatWeight(t, kilograms, isMetric(answers)).replace(' ', '\u00a0'),
        }),
        subtitle: t('onboarding.pagesUpdated.greatGoal.description'),
      };
    },
    bottomButton: { titleKey: 'onboarding.pagesUpdated.greatGoal.imReadyToStart' },
  }),

  addBurnedCalories: page({ Component: OnboardingAddCalories }),

  healthData: page({
    Component: OnboardingHealthData,
    skipsShownEvent: true,
    canGoBack: isAndroid(),
    ...(isAndroid() && { canSkip: true }),
    skipTextKey: 'onboarding.pagesUpdated.healthData.later',
    bottomButton: {
      titleKey: 'continue',
      // The handler is asynchronous so that the page stays in place until the health request is
      // done.
      async onPress(next) {
        const { appleHealthScreen, healthConnectScreen } = AnalyticsWellnessAction;
        // Any platform other than iOS is reported as the Health Connect screen.
        const screen = isIOS() ? appleHealthScreen : healthConnectScreen;
        // Sent before the request, so the event counts presses of the button and says nothing
        // about whether access was granted.
        AnalyticsEvents.Wellness.action(screen, { value: 'connect' });
        // Shows an alert if access is denied. The questionnaire continues in any case.
        await HealthSync.init();
        next();
      },
    },
  }),

  speed: page({ dataKey: 'speed', Component: OnboardingPageSpeed, bottomButton: {} }),

  looseTwice: page({
    Component: OnboardingPageWithBottomImage,
    // The title is chosen by direction through its key, in the same way as in greatGoal, so both
    // need a translation for each direction.
    getComponentProps: ({ achieve }, t) => ({
      title: t(`onboarding.pagesUpdated.looseTwice.titles.${getWeightDirection(achieve)}`),
      // The description is about losing weight.
      description:
        getWeightDirection(achieve) === WeightDirection.lose
          ? t('onboarding.pagesUpdated.looseTwice.description')
          : undefined,
      image: guidance,
      imageSpeed: 1.5,
      imageDescription: t('onboarding.pagesUpdated.looseTwice.note'),
    }),
    bottomButton: {},
  }),

  trackNutrition: question({
    dataKey: 'trackNutrition',
    descriptionKey: 'onboarding.pagesUpdated.trackNutrition.description',
    answers: OnboardingTrackNutrition,
    emoji: onboardingTrackNutritionEmoji,
    // This description has a newer translation under another key.
    describe: name => (name === 'days14' ? 'days14.descriptionUpd' : getDescriptionKey(name)),
    // Answer values can also be booleans by type, hence the conversion to a string. The answers
    // are passed along because the label of an option depends on them as well as on its value.
    getLabel: (t, value, answers) => getTrackNutritionWeightLabel(t, String(value), answers),
  }),
};
