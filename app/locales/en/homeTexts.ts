/** Home, the tab bar, wellness, water, steps and activities. */
export const homeTexts = {
  main: {
    calorieSummary: {
      // A whole number; the unit kcal follows it.
      goal: 'Goal: {{value}}',
      // Above a number: calories still to eat today. Some 10 letters.
      left: 'Left',
      // Above a number: calories eaten beyond the goal. Some 10 letters.
      overBy: 'Over by',
      // Above a number: calories eaten today. Some 10 letters.
      eaten: 'Eaten',
    },
    goalTooltip: {
      title: 'Goal is higher today!',
      more: 'Learn more',
    },
    loggedFood: 'Logged Food',
    deleteAlert: {
      title: 'Delete Meal?',
      // Food means the logged meal. Buttons are Delete and Cancel.
      description: 'Are you sure you want to delete this food? This cannot be undone.',
    },
    health: {
      connectToAppleHealth: 'Connect to Apple Health',
      connectToHealthConnect: 'Connect to Health Connect',
      connect: 'Connect',
    },
  },
  dailyLog: {
    looksLike: 'Looks like it’s empty here',
    // Names the round button with a plus.
    tapPlus: 'Tap + to add your first meal today',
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
  goalModal: {
    title: 'How we calculate daily goal',
    subtitle:
      "Your daily goal isn't fixed — it adjusts based on your baseline needs, planned cheat meals, and activity level",
    labelBaseGoal: 'Base Goal',
    labelCheatMeal: 'Cheat Meal',
    labelBurnedCalories: 'Burned Calories',
    // Sum of the rows above it.
    totalLabel: 'Total',
    // A whole number.
    totalValue: '{{value}} kcal',
    gotIt: 'Got It',
  },
  tabs: {
    // The four tabs share the width of a phone: some 9 letters each.
    home: 'Home',
    fasting: 'Fasting',
    weight: 'Weight',
    wellness: 'Wellness',
    statistics: 'Statistics',
    profile: 'Profile',
  },
  // A meal, planned for the weekend, at which one eats more than usual without regret.
  cheatMeal: 'Cheat Meal',
  wellness: {
    todayHealth: "Today's Health",
    sync: {
      title: 'Sync with Apple Health',
      titleAndroid: 'Sync with Health Connect',
      connectAppleHealth:
        'Connect Apple Health to automatically track your activity, steps, and burned calories — this will help you get accurate data, better control your diet, and reach your goals faster',
      connectHealthConnect:
        'Link Health Connect to automatically track your activity, steps, and burned calories — this will help you get accurate data, better control your diet, and reach your goals faster',
      button: 'Allow and Connect',
    },
    waterIntake: {
      title: 'Water Intake',
      water: 'Water',
      yourDailyGoal: 'Your Daily Goal',
      weSetAnIdealDaily:
        'A good daily amount for most adults. If your doctor has set you a limit, that one counts',
      // What was drunk today, with its unit.
      todayTotal: 'Today Total: {{value}}',
      // The date comes in whole, as in Mar 3, 2026, then what was drunk, with its unit.
      selectedDateTotal: '{{date}} Total: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Add Water',
        // Asks how much was drunk, not how big a glass is.
        description: 'Select your drink size to track water Intake',
      },
      // Tells that it is done; no button.
      waterEntrySaved: 'Water Entry Saved',
    },
  },
  steps: 'Steps',
  // A large whole number, thousands apart, as in 10 000.
  goalSteps: 'Goal: {{value}} steps',
  // Sports and walks of the day.
  activity: 'Activity',
  caloriesBurned: 'Calories burned',
  syncWithAppleHealthTileDescription:
    'Sync with Apple Health to autotrack your activity, steps, and burned calories',
  syncWithHealthConnectTileDescription:
    'Sync with Health Connect to autotrack your activity, steps, and burned calories',
  stepTrackerModal: {
    title: 'Step Tracker',
    dailyGoal: 'Daily Goal',
    description: 'A good daily goal for most adults, and fewer steps count, too',
    button: 'Got It',
  },
  addActivity: {
    title: 'Activity Tracker',
    description: 'Describe the <bold>Type of Exercise</bold> and <bold>the duration</bold>',
    inputPlaceholder: 'Examples: 45 min cycling',
    addActivity: 'Add Activity',
    orSelectFromTheList: 'or select from the list',
    // Stands while the calories of an exercise are worked out.
    gptProgress: 'Estimating effort, calculating calories...',
    // No photo is meant: the description of an exercise couldn’t be read.
    gptErrorTitle: 'Uh-oh! Scan Failed',
    // Either the description wasn’t clear or the connection is bad.
    gptErrorDescription:
      "Here's what might've happened: the activity description might be incorrectly provided, or there's a weak or no internet connection.",
    activitySaved: 'Activity Saved',
  },
  physicalActivityDurationModal: {
    description: 'Select the duration to log this activity',
    // Stands after any number on a wheel, 1 too.
    hrs: 'hrs',
    min: 'min',
  },
  activityHistory: {
    title: 'Activity History',
    // A whole number.
    totalBurnedToday: 'Total Burned Today: {{value}} kcal',
    // The date comes in whole, as in Mar 3, 2026.
    totalBurnedOnDate: 'Total Burned {{date}}: {{value}} kcal',
    today: 'Today',
    steps: 'Steps',
    // Two whole numbers. The steps go without their name.
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Walking',
    running: 'Running',
    cycling: 'Cycling',
    elliptical: 'Elliptical',
    traditionalStrengthTraining: 'Traditional Strength Training',
    swimming: 'Swimming',
    stairStepper: 'Stair-Stepper',
    highIntensityIntervalTraining: 'High-Intensity Interval Training (HIIT)',
    jumpRope: 'Jump Rope',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Functional Strength Training',
    // Endurance sports in turn.
    mixedCardio: 'Mixed Cardio',
    // Training of belly and back.
    coreTraining: 'Core Training',
    indoorRowing: 'Indoor Rowing',
    hiking: 'Hiking',
    pilates: 'Pilates',
    dance: 'Dance',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health Permissions',
    description:
      'To change Apple Health permissions, go to Settings > Apps > Health > Data Access & Devices > Dovu',
    openSettings: 'Open Settings',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect Permissions',
    description:
      'To change permissions, go to Health Connect app > App permissions > Select app > Allow all',
    openSettings: 'Open Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Requires Health Connect',
    description:
      "To sync your health data, you need to install the Google Health Connect app. This is Google's official app for securely sharing health data between apps.",
  },
  photoWeightExampleModal: {
    // Before you go on; nobody moves house.
    title: 'Before Moving',
    description:
      'For effective progress tracking, regularly take a close-up or full-length photo in the mirror or with the help of a partner',
    // Above pictures that show how it is done. Photos that turned out well.
    goodExample: 'Good photo examples',
    gotIt: 'Got It',
    badExample: 'Bad photo examples',
  },
  // A number of calories ends it.
  goalEqual: 'Goal = {{value}}',
  // A whole number.
  burnedKcal: 'Burned: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! goal is higher today!',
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
};
