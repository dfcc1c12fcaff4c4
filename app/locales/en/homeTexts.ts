/** Home, the tab bar, wellness, water, steps and activities. */
export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Goal: {{value}}',
      left: 'Left',
      overBy: 'Over by',
      eaten: 'Eaten',
    },
    goalTooltip: {
      title: 'Goal is higher today!',
      more: 'Learn more',
    },
    loggedFood: 'Logged Food',
    deleteAlert: {
      title: 'Delete Meal?',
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
    tapPlus: 'Tap + to add your first meal today',
  },
  goalModal: {
    title: 'How we calculate daily goal',
    subtitle:
      "Your daily goal isn't fixed — it adjusts based on your baseline needs, planned cheat meals, and activity level",
    labelBaseGoal: 'Base Goal',
    labelCheatMeal: 'Cheat Meal',
    labelBurnedCalories: 'Burned Calories',
    totalLabel: 'Total',
    totalValue: '{{value}} kcal',
    gotIt: 'Got It',
  },
  tabs: {
    home: 'Home',
    fasting: 'Fasting',
    weight: 'Weight',
    wellness: 'Wellness',
  },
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
    },
    waterIntake: {
      title: 'Water Intake',
      water: 'Water',
      yourDailyGoal: 'Your Daily Goal',
      weSetAnIdealDaily:
        "We've set an ideal daily water goal for you based on your profile and goals",
      todayTotal: 'Today Total: {{value}}',
      selectedDateTotal: '{{date}} Total: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Add Water',
        description: 'Select your drink size to track water Intake',
      },
      waterEntrySaved: 'Water Entry Saved',
    },
  },
  steps: 'Steps',
  goalSteps: 'Goal: {{value}} steps',
  activity: 'Activity',
  caloriesBurned: 'Calories burned',
  syncWithAppleHealthTileDescription:
    'Sync with Apple Health to autotrack your activity, steps, and burned calories',
  syncWithHealthConnectTileDescription:
    'Sync with Health Connect to autotrack your activity, steps, and burned calories',
  stepTrackerModal: {
    title: 'Step Tracker',
    dailyGoal: 'Daily Goal',
    description: "We've set an ideal daily step goal for you based on your profile and goals",
    button: 'Got It',
  },
  addActivity: {
    title: 'Activity Tracker',
    description: 'Describe the <bold>Type of Exercise</bold> and <bold>the duration</bold>',
    inputPlaceholder: 'Examples: 45 min cycling',
    addActivity: 'Add Activity',
    orSelectFromTheList: 'or select from the list',
    gptProgress: 'Estimating effort, calculating calories...',
    gptErrorTitle: 'Uh-oh! Scan Failed',
    gptErrorDescription:
      "Here's what might've happened: the activity description might be incorrectly provided, or there's a weak or no internet connection.",
    activitySaved: 'Activity Saved',
  },
  physicalActivityDurationModal: {
    description: 'Select the duration to log this activity',
    hrs: 'hrs',
    min: 'min',
  },
  activityHistory: {
    title: 'Activity History',
    totalBurnedToday: 'Total Burned Today: {{value}} kcal',
    totalBurnedOnDate: 'Total Burned {{date}}: {{value}} kcal',
    today: 'Today',
    steps: 'Steps',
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
    mixedCardio: 'Mixed Cardio',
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
    title: 'Before Moving',
    description:
      'For effective progress tracking, regularly take a close-up or full-length photo in the mirror or with the help of a partner',
    goodExample: 'Good photo examples',
    gotIt: 'Got It',
  },
};
