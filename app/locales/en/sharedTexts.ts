/** Texts that every language carries beside those of its screens, under the same groups. */
export const sharedTexts = {
  add: 'Add',
  skip: 'Skip',
  later: 'Later',
  height: 'Height',
  nutrition: 'Nutrition',
  // A whole number, 18 to 100 as a rule.
  yearsOld: '{{value}} years old',
  // A number of calories ends it.
  goalEqual: 'Goal = {{value}}',
  // A whole number.
  burnedKcal: 'Burned: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! goal is higher today!',
  lowHealthScore: 'Low Health Score',
  mediumHealthScore: 'Medium Health Score',
  highHealthScore: 'High Health Score',
  whatsNew: "What's new",
  updateDetails: 'Update Details',
  // Names the button Update Details as that button says it.
  updateDetailsDescription: 'Want to refine your result? Tap “Update Details” and let us know!',
  viewMoreDetails: 'View More Details',
  // Stands under a badge that isn’t earned yet.
  locked: 'Locked',
  // A cat speaks.
  catReview: 'How about a review? Meow-meow...',
  tryNewLook: 'Try a new look!',
  customizeYourTracking: 'Customize your tracking',
  customizeYourTrackingFirstDescription:
    'The duck has new friends! Say hi to the beaver, capybara, panda, cat, and alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tap the "Paw" button and pick your favorite look — let’s go!',
  settings: {
    fastingReminders: 'Fasting Reminders',
    macrosView: {
      title: 'Macros view',
      description: 'Tap the mascot to see your macro breakdown',
    },
  },
  deleteAccount: {
    // Under the question whether to delete everything, for somebody who is signed in.
    description: 'Your photos and your account are deleted too.',
  },
  onboarding: {
    goalAndFocus: 'Goal & Focus',
    bodyData: 'Body data',
    lifestyle: 'Lifestyle',
    eatingHabits: 'Eating habits',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Going solo',
        withDovuDesc: 'With Dovu',
      },
      habit: {
        gotIt: 'Got It!',
      },
      clock: {
        gotIt: 'Got It!',
      },
      weekdays: {
        weekendCalorieGoals: 'Weekend calorie goals',
      },
      camera: {
        note: 'Fit the whole plate in the frame',
      },
      logFirstMeal: {
        title: 'Set your goal in motion!\n<green>Log your first meal!</green>',
        description: 'Take a photo of whatever you eat next. Dovu will do the counting.',
        addFirstMeal: 'Add First Meal',
      },
      magicPhotoWaiting: {
        title: 'One moment, please',
        settingThingsInMotion: 'Setting things in motion',
        adjustingThePlan: 'Adjusting the plan',
        gettingDovuReadyForYou: 'Getting Dovu ready for you',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Try it',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Tailoring your program',
      customizingHealthPlan: 'Customizing health plan',
      applyingBmrFormula: 'Applying BMR formula',
      estimatingYourMetabolicAge: 'Estimating your metabolic age',
      finalizingResults: 'Finalizing results',
    },
  },
  errorBanner: {
    title: 'Uh-oh! Scan Failed',
    description:
      'The photo may be blurry or dark, the connection weak, or there’s no food in the picture.',
    altDescription:
      'The barcode may be hard to read, the connection weak, or the product new to us.',
    retry: 'Try Again',
    close: 'Close',
    support: 'Contact Support',
  },
  // A part of the app couldn't be drawn or loaded; the rest goes on.
  screenError: {
    title: 'This screen can’t be shown',
    description: 'What you’ve logged is safe. Open the screen again, or go on elsewhere.',
    reopen: 'Open Again',
  },
  productCancelAlert: {
    // Asked on leaving a meal that isn’t logged. To track means to log.
    title: 'Leave without tracking?',
    description: 'This food hasn’t been added to your day yet.',
    // Leaves and drops the result.
    discard: 'Discard',
    // Stays with the result, which isn’t logged yet.
    keep: 'Keep',
  },
  productConfirmAlert: {
    // A saying, to be read with a smile.
    title: 'What’s eaten is eaten!',
    description: 'Add this food to today’s log?',
    yes: 'Yes, track it',
    no: 'Not now',
    dontShowAgain: 'Don’t show again',
  },
  activeCaloriesModal: {
    trackActivity: 'Track Activity',
    title: 'Active Calories',
    includeTheBurned:
      'Track your activity to see how many calories you’ve burned. Add them to your daily limit if you want to “refuel”.',
    thisAmountWill: 'This amount will be added to your daily calorie limit',
    toRefuelToday:
      'You’ve burned {{kcal}} kcal today. To help you refuel, they were added to your daily calorie limit',
    addThemToYour: 'You’ve burned {{kcal}} kcal today. Add them to your daily goal to refuel',
    addBurnedCalories: 'Add Burned Calories',
    // The goal without what was burned.
    base: 'Base',
    totalGoal: 'Total Goal',
    burned: 'Burned',
    awesome: 'Awesome',
  },
  cameraTutorial: {
    title: 'Take a clear photo',
    description:
      'Hold your phone above the plate, find good light, and keep all the food in the frame',
  },
  describeFood: 'Describe Food',
  describeFoodDescription: 'Include details like portion, size, or ingredients',
  scan: 'Scan',
  dailyLog: {
    // How many meals: a whole number, 1 too.
    logged: 'Logged: {{count}}',
    loggedFoods: 'Logged Foods',
    trackAgain: 'Track Again',
    hurryUp: 'Log something tasty to fix that!',
    timepicker: {
      title: 'Choose your meal time',
      description: 'So it lands in the right place in your day',
    },
  },
  fixScreen: {
    buttonText: 'Update',
  },
  nutritionGoalsModal: {
    // A whole number.
    currentKcal: 'Current: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistics',
    profile: 'Profile',
  },
  statistics: {
    yourStatsWillShow: 'Your stats will show up here',
    trackYourFirstFood: 'Track your first food to see your progress',
  },
  wellness: {
    sync: {
      button: 'Allow and Connect',
    },
  },
  streak: {
    notifications: {
      // A number of days that the person has set out to reach.
      title: 'Day {{dayNumber}} of your challenge!',
      body: 'Log a meal today — your streak is waiting',
    },
  },
  newYearChallenge: {
    day7Badge: '7-Day Streak Badge',
  },
  mealEdit: {
    continue: 'Continue',
    done: 'Done',
  },
  mealPlan: {
    activeTitle: 'Your Meal Plan',
    // The name of one of the day’s meals, as in Breakfast.
    logMeal: 'Log {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Bad photo examples',
  },
};
