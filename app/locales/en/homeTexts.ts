/** Home screen, tab bar, wellness, water, steps and activities. */
export const homeTexts = {
  main: {
    calorieSummary: {
      // Whole number, followed by “kcal”.
      goal: 'Goal: {{value}}',
      // Above a number: remaining calories of the day. About 10 letters.
      left: 'Left',
      // Above a number: calories above the goal. About 10 letters.
      overBy: 'Over by',
      // Above a number: calories eaten today. About 10 letters.
      eaten: 'Eaten',
    },
    goalTooltip: {
      title: 'Goal is higher today!',
      more: 'Learn more',
    },
    loggedFood: 'Logged Food',
    deleteAlert: {
      title: 'Delete Meal?',
      // “Food” means the logged meal. The buttons are Delete and Cancel.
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
    // “+” is the label of a round button.
    tapPlus: 'Tap + to add your first meal today',
    // Number of meals, including 1.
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
    // Sum of the rows above.
    totalLabel: 'Total',
    // Whole number.
    totalValue: '{{value}} kcal',
    gotIt: 'Got It',
  },
  tabs: {
    // The four tabs share the screen’s width: about 9 letters each.
    home: 'Home',
    fasting: 'Fasting',
    weight: 'Weight',
    wellness: 'Wellness',
    statistics: 'Statistics',
    profile: 'Profile',
  },
  // A planned meal on weekends at which the user may eat more than usual.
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
      // Volume with its unit.
      todayTotal: 'Today Total: {{value}}',
      // Formatted date, e.g. Mar 3, 2026, and a volume with its unit.
      selectedDateTotal: '{{date}} Total: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Add Water',
        // The user enters how much they drank, not the size of the glass.
        description: 'Select your drink size to track water Intake',
      },
      // Confirmation, not a button.
      waterEntrySaved: 'Water Entry Saved',
    },
  },
  steps: 'Steps',
  // Whole number with separated thousands, e.g. 10 000.
  goalSteps: 'Goal: {{value}} steps',
  // Exercise and walks of the day.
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
    // Shown while the app estimates the calories of an activity.
    gptProgress: 'Estimating effort, calculating calories...',
    // There is no photo: the description of an activity wasn’t recognised.
    gptErrorTitle: 'Uh-oh! Scan Failed',
    // Either the description isn’t clear or the connection is bad.
    gptErrorDescription:
      "Here's what might've happened: the activity description might be incorrectly provided, or there's a weak or no internet connection.",
    activitySaved: 'Activity Saved',
  },
  physicalActivityDurationModal: {
    description: 'Select the duration to log this activity',
    // Shown after any number in a picker, including 1.
    hrs: 'hrs',
    min: 'min',
  },
  activityHistory: {
    title: 'Activity History',
    // Whole number.
    totalBurnedToday: 'Total Burned Today: {{value}} kcal',
    // Formatted date, e.g. Mar 3, 2026.
    totalBurnedOnDate: 'Total Burned {{date}}: {{value}} kcal',
    today: 'Today',
    steps: 'Steps',
    // Whole numbers. The number of steps has no unit.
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
    // Several kinds of endurance training.
    mixedCardio: 'Mixed Cardio',
    // Training of the abdominal and back muscles.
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
    // “Moving” means to continue.
    title: 'Before Moving',
    description:
      'For effective progress tracking, regularly take a close-up or full-length photo in the mirror or with the help of a partner',
    // Heading of photos that the app can recognise well.
    goodExample: 'Good photo examples',
    gotIt: 'Got It',
    badExample: 'Bad photo examples',
  },
  // Followed by a number of calories.
  goalEqual: 'Goal = {{value}}',
  // Whole number.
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
    // The goal without burned calories.
    base: 'Base',
    totalGoal: 'Total Goal',
    burned: 'Burned',
    awesome: 'Awesome',
  },
};
