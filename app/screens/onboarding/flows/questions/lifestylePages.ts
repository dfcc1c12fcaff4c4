import { Images } from '@/app/assets/images';
import { OnboardingEatingDisorder } from '@/app/state/userProperties/onboardingAnswers';
import { habit } from '@/app/ui/animations';
import { OnboardingPageNotice } from '@/app/screens/onboarding/pages/OnboardingPageNotice';
import { OnboardingPageWithBottomImage } from '@/app/screens/onboarding/pages/OnboardingPageWithBottomImage';
import { OnboardingPageWithImage } from '@/app/screens/onboarding/pages/OnboardingPageWithImage';
import {
  OnboardingAlcoholAmount,
  OnboardingAlcoholRegularity,
  OnboardingBadEatingHabits as Habits,
  OnboardingDiabetes,
  OnboardingDietAffectsSleep,
  OnboardingEnergyDipsFrequency,
  OnboardingFiberIntakeFrequency,
  OnboardingGoalApproach,
  OnboardingHealthConditions,
  OnboardingTrackMeals,
  OnboardingWakeRested,
  OnboardingWeightLossMedication,
} from '@/app/screens/onboarding/constants/answers';
import { onboardingBadEatingHabitsEmoji } from '@/app/screens/onboarding/constants/emoji';
import { getDescriptionKey, multipleQuestion, page, question, infoPage } from '../question';

export const lifestylePages = {
  habit: infoPage(OnboardingPageWithBottomImage, 'habit', habit),

  healthConditions: multipleQuestion({
    dataKey: 'healthConditions',
    descriptionKey: 'onboarding.pagesUpdated.healthConditions.description',
    answers: OnboardingHealthConditions,
    none: OnboardingHealthConditions.noneOfTheAbove,
  }),

  diabetes: question({ dataKey: 'diabetes', answers: OnboardingDiabetes }),

  weightLossMedication: question({
    dataKey: 'weightLossMedication',
    descriptionKey: 'onboarding.pagesUpdated.weightLossMedication.description',
    answers: OnboardingWeightLossMedication,
  }),

  eatingDisorder: question({
    dataKey: 'eatingDisorder',
    descriptionKey: 'onboarding.pagesUpdated.eatingDisorder.description',
    answers: OnboardingEatingDisorder,
  }),

  empathy: infoPage(OnboardingPageWithImage, 'empathy', Images.onboarding.empathy),

  trackMeals: question({
    dataKey: 'trackMeals',
    answers: OnboardingTrackMeals,
    describe: getDescriptionKey,
  }),

  fiberIntakeFrequency: question({
    dataKey: 'fiberIntakeFrequency',
    answers: OnboardingFiberIntakeFrequency,
  }),

  energyDipsFrequency: question({
    dataKey: 'energyDipsFrequency',
    answers: {
      daily: OnboardingEnergyDipsFrequency.daily,
      fewTimesWeek: OnboardingEnergyDipsFrequency.aFewTimes,
      rarely: OnboardingEnergyDipsFrequency.rarely,
      notSure: OnboardingEnergyDipsFrequency.notSure,
    },
  }),

  wakeRested: question({ dataKey: 'wakeRested', answers: OnboardingWakeRested }),

  dietAffectsSleep: question({ dataKey: 'dietAffectsSleep', answers: OnboardingDietAffectsSleep }),

  goalApproach: question({ dataKey: 'goalApproach', answers: OnboardingGoalApproach }),

  // How many logged meals the estimates are based on.
  ultimateChoice: infoPage(
    OnboardingPageWithImage,
    'ultimateChoice',
    Images.onboarding.ultimateChoice,
  ),

  badEatingHabits: multipleQuestion({
    dataKey: 'badEatingHabits',
    answers: {
      iLoveChocolateAndCandy: Habits.iLoveChocolateAndCandy,
      iConsumeALotOfSaltyFood: Habits.iConsumeALotOfSaltyFood,
      imAMidnightSnacker: Habits.imAMidnightSnacker,
      iTendToOvereat: Habits.iTendToOvereat,
      iWantsSayNoToADrink: Habits.iWantsSayNoToADrink,
      junkFoodIsMyGuiltyPleasure: Habits.junkFoodIsMyGuiltyPleasure,
      iEatWheneverIFeelBad: Habits.iEatWheneverIFeelBad,
      sodaIsMyBestFriend: Habits.sodaIsMyBestFriend,
      noneOfTheAbove: Habits.noneOfTheAbove,
    },
    emoji: onboardingBadEatingHabitsEmoji,
    none: Habits.noneOfTheAbove,
  }),

  badEatingHabitsHabitDescribesYouBest: question({
    dataKey: 'badEatingHabitsHabitDescribesYouBest',
    keyPrefix: 'badEatingHabitsHabits.question2',
    answers: {
      lateNightSnacking: Habits.imAMidnightSnacker,
      eatingWhenStressed: Habits.iEatWheneverIFeelBad,
      saltySnackCravings: Habits.iConsumeALotOfSaltyFood,
    },
  }),

  badEatingHabitsSituationHappensMostOften: question({
    dataKey: 'badEatingHabitsSituationHappensMostOften',
    keyPrefix: 'badEatingHabitsHabits.question3',
    answers: {
      tendToOvereat: Habits.iTendToOvereat,
      snackTooOften: Habits.iSnackTooOften,
      portionsGetTooBig: Habits.myPortionsGetTooBig,
    },
  }),

  badEatingHabitsDrinkAlcoholFrequency: question({
    dataKey: 'badEatingHabitsAlcoholFrequency',
    keyPrefix: 'badEatingHabitsHabits.question4',
    answers: {
      alcoholOften: Habits.iDrinkAlcoholOften,
      alcoholSometimes: Habits.iDrinkAlcoholSometimes,
      alcoholRarelyOrNever: Habits.iDrinkAlcoholRarelyOrNever,
    },
  }),

  alcoholRegularity: question({
    dataKey: 'alcoholRegularity',
    keyPrefix: 'alcoholRegularity',
    answers: OnboardingAlcoholRegularity,
  }),

  alcoholAmount: question({
    dataKey: 'alcoholAmount',
    keyPrefix: 'alcoholAmount',
    answers: OnboardingAlcoholAmount,
  }),

  alcoholInsight: page({
    Component: OnboardingPageNotice,
    getComponentProps: (_, t) => ({
      title: t('alcoholInsight.title'),
      subtitle: t('alcoholInsight.subtitle'),
      note: t('alcoholInsight.note'),
    }),
    bottomButton: { titleKey: 'gotIt' },
  }),
};

/** The first of several single-choice questions that replace `badEatingHabits` on iOS. */
export const sweetTreats = question({
  dataKey: 'badEatingHabitsSweetFoodsHardToLimit',
  keyPrefix: 'badEatingHabitsHabits.question1',
  answers: {
    chocolateAndCandy: Habits.iLoveChocolateAndCandy,
    sodaOrSweetDrinks: Habits.sodaIsMyBestFriend,
    junkFoodSnacks: Habits.junkFoodIsMyGuiltyPleasure,
  },
});
