/*
 * Defines the onboarding pages about gender, activity, past attempts, motivation and personal
 * difficulties, and a second set with AI scan variants of some of them. Questions store the
 * selected value under their data key, while the pages between them only present texts, images or
 * videos. The variants use the same keys as the regular pages, so a flow can put them in place of
 * the originals without changing its order.
 */
import { Images } from '@/app/assets/images';
import {
  OnboardingActivityLevel,
  OnboardingGender,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { longTerm } from '@/app/ui/animations';
import { OnboardingPageAISkanIntro } from '@/app/screens/onboarding/pages/aiScan/OnboardingPageAISkanIntro';
import { OnboardingPageAISkanRetention } from '@/app/screens/onboarding/pages/aiScan/OnboardingPageAISkanRetention';
import { OnboardingPageAISkanVideo } from '@/app/screens/onboarding/pages/aiScan/OnboardingPageAISkanVideo';
import { OnboardingPageIntro } from '@/app/screens/onboarding/pages/intro/OnboardingPageIntro';
import { OnboardingPageWithBottomImage } from '@/app/screens/onboarding/pages/OnboardingPageWithBottomImage';
import { OnboardingPageWithImage } from '@/app/screens/onboarding/pages/OnboardingPageWithImage';
import {
  OnboardingBarrier,
  OnboardingBefore,
  OnboardingMotivation,
} from '@/app/screens/onboarding/constants/answers';
import {
  onboardingActivityLevelEmoji,
  onboardingMotivationEmoji,
  onboardingWorkoutsEmoji,
} from '@/app/screens/onboarding/constants/emoji';
import { getDescriptionKey, multipleQuestion, page, question, infoPage } from '../question';

/**
 * In the barrier questions, the name on the left selects the translation and the value on the
 * right is what gets stored. Different names can share a value: foodCravings in the first question
 * and cravings in the third both store OnboardingBarrier.foodCravings, and busySchedule and
 * lackOfTime share one as well. Each question has its own data key, so these answers don't
 * overwrite each other. The motivation question sets no none option, so its answers can be
 * combined freely, and at least one is needed to continue.
 */
export const introPages = {
  intro: page({
    Component: OnboardingPageIntro,
    // Passes a title but no description. The mini flow doesn't show this page, as it puts its own
    // intro under the same key.
    getComponentProps: (_, t) => ({ title: t('onboarding.pagesUpdated.intro.title') }),
    bottomButton: { titleKey: 'onboarding.pagesUpdated.intro.thatGood' },
  }),

  gender: question({
    dataKey: 'gender',
    descriptionKey: 'onboarding.pagesUpdated.gender.description',
    answers: OnboardingGender,
    userProperty: 'gender',
  }),

  activityLevel: question({
    dataKey: 'activityLevel',
    descriptionKey: 'onboarding.pagesUpdated.activityLevel.description',
    answers: OnboardingActivityLevel,
    emoji: onboardingActivityLevelEmoji,
    describe: getDescriptionKey,
  }),

  workouts: question({
    dataKey: 'workouts',
    descriptionKey: 'onboarding.pagesUpdated.workouts.description',
    answers: OnboardingWorkouts,
    emoji: onboardingWorkoutsEmoji,
    describe: getDescriptionKey,
  }),

  before: question({
    dataKey: 'before',
    answers: {
      tried: OnboardingBefore.tried,
      stillDoing: OnboardingBefore.stillDoing,
      never: OnboardingBefore.never,
    },
  }),

  longTerm: page({
    Component: OnboardingPageWithBottomImage,
    // Built with page because infoPage would pass its text as a description next to the title.
    // Here the text belongs to the image and goes in as imageDescription.
    getComponentProps: (_, t) => ({
      title: t('onboarding.pagesUpdated.longTerm.title'),
      image: longTerm,
      imageDescription: t('onboarding.pagesUpdated.longTerm.subDescription'),
    }),
    bottomButton: {},
  }),

  motivation: multipleQuestion({
    dataKey: 'motivation',
    answers: OnboardingMotivation,
    emoji: onboardingMotivationEmoji,
  }),

  barrier: question({
    dataKey: 'barrierDifficultiesFoodCravings',
    keyPrefix: 'barrierDifficulties.question1',
    answers: {
      unhealthyHabits: OnboardingBarrier.unhealthyEatingHabits,
      lateNightSnacking: OnboardingBarrier.lateNightSnacking,
      foodCravings: OnboardingBarrier.foodCravings,
    },
  }),

  // Only shown in the AI scan experiment, as an additional page.
  unhealthyHealthy: page({
    Component: OnboardingPageAISkanVideo,
    // Shares its component with the longTerm variant below and differs only in texts and video.
    // The light status bar content is set per page, so a new video page has to set it as well.
    getComponentProps: (_, t) => ({
      title: t('onboarding.experiments.aiSkan.unhealthyHealthy.title'),
      description: t('onboarding.experiments.aiSkan.unhealthyHealthy.description'),
      video: Images.videos.healthy,
    }),
    bottomButton: {},
    statusBarStyle: 'light-content',
  }),

  barrierDifficultiesStayingConsistent: question({
    dataKey: 'barrierDifficultiesStayingConsistent',
    keyPrefix: 'barrierDifficulties.question2',
    answers: {
      busySchedule: OnboardingBarrier.busySchedule,
      tooManyRestrictions: OnboardingBarrier.tooManyFoodLimits,
      lackOfSupport: OnboardingBarrier.lackOfSupport,
    },
  }),

  barrierDifficultiesBiggestChallenge: question({
    dataKey: 'barrierDifficultiesBiggestChallenge',
    keyPrefix: 'barrierDifficulties.question3',
    answers: {
      cravings: OnboardingBarrier.foodCravings,
      lackOfTime: OnboardingBarrier.busySchedule,
      // Has no stored value of its own.
      stayingConsistent: OnboardingBarrier.somethingElse,
    },
  }),

  weAreHere: infoPage(OnboardingPageWithImage, 'weAreHere', Images.onboarding.weAreHere, {
    titleKey: 'onboarding.pagesUpdated.weAreHere.soundsGreat',
  }),
};

/** Pages that replace those above in the AI scan experiment. */
export const aiSkanPages = {
  intro: page({
    Component: OnboardingPageAISkanIntro,
    // The key must stay equal to the one in introPages, or this page would no longer take the
    // place of the regular intro. The button reuses the regular text, so only the title and the
    // video differ for the user.
    getComponentProps: (_, t) => ({
      title: t('onboarding.experiments.aiSkan.intro.title'),
      video: Images.videos.intro,
    }),
    bottomButton: { titleKey: 'onboarding.pagesUpdated.intro.thatGood' },
    statusBarStyle: 'light-content',
  }),

  longTerm: page({
    Component: OnboardingPageAISkanVideo,
    // Unlike the regular longTerm page, the text is a normal description, because the video
    // component takes no separate image text here.
    getComponentProps: (_, t) => ({
      title: t('onboarding.experiments.aiSkan.longTerm.title'),
      description: t('onboarding.experiments.aiSkan.longTerm.description'),
      video: Images.videos.longTerm,
    }),
    bottomButton: {},
    statusBarStyle: 'light-content',
  }),

  weAreHere: page({
    Component: OnboardingPageAISkanRetention,
    // Takes its texts from the experiment's own keys, with a footnote in place of the description
    // that infoPage gives the regular page. The empty button settings leave out the custom button
    // title used there.
    getComponentProps: (_, t) => ({
      title: t('onboarding.experiments.aiSkan.weAreHere.title'),
      footnote: t('onboarding.experiments.aiSkan.weAreHere.footnote'),
    }),
    bottomButton: {},
  }),
};
