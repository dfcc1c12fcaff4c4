/** Words that many screens share, and the texts of weight, charts and sharing. */
export const commonTexts = {
  continue: 'Continue',
  cancel: 'Cancel',
  done: 'Done',
  delete: 'Delete',
  confirm: 'Confirm',
  save: 'Save',
  no: 'No',
  yes: 'Yes',
  // Heads a column with how much the weight changed: a noun, no button.
  change: 'Change',
  // Heads a column.
  date: 'Date',
  history: 'History',
  today: 'Today',
  days: 'Days',
  months: 'Months',
  share: 'Share',
  saveImage: 'Save Image',
  seeAll: 'See All',
  tryAgain: 'Try Again',
  // Button beside the question whether the result needs refining. Some 10 letters.
  fixIt: 'Fix It',
  interfaceLanguage: 'Interface Language',
  // Stands under a progress display that takes seconds. To close or lock, not to sign out.
  dontClose: "Please don't close app or lock your device",
  measures: {
    cm: 'cm',
    ft: 'ft',
    kg: 'kg',
    lb: 'lb',
    g: 'g',
  },
  // A figure with at most one decimal, as in 4.2.
  gram: '{{count}} g',
  // A whole number, thousands apart, as in 1 250.
  kcal: '{{count}} kcal',
  kCalories: 'kcal',
  protein: 'Protein',
  fat: 'Fat',
  carbs: 'Carbs',
  fiber: 'Fiber',
  sugar: 'Sugar',
  sodium: 'Sodium',
  // Stands under a number, as in 1,250 calories eaten.
  caloriesEaten: 'calories eaten',
  // Legend of a chart: calories burned by moving.
  burned: 'Burned',
  calorieGoal: 'Calorie Goal',
  dietType: 'Diet Type',
  checkNotificationTitle: 'Allow notifications',
  checkNotification:
    'Enable notifications for our application in your Phone Settings. After that, you can enable and set reminders in the App.',
  // Button that leads to the phone’s settings.
  inSettings: 'In Settings',
  cameraPermission: {
    title: 'Camera Access Disabled',
    description:
      'To use the camera, you need to grant permission. Please go to your device settings and enable camera access for this app.',
    inSettings: 'Open Settings',
    cancel: 'Cancel',
  },
  allowMicrophoneAndSpeechRecognitionTitle: 'Allow microphone and speech recognition',
  allowMicrophoneAndSpeechRecognition:
    'Enable microphone and speech recognition for our application in your Phone Settings. After that, you can use speech to text feature.',
  allowGoogleMicrophoneTitle: 'Allow microphone for Google',
  allowGoogleMicrophone:
    'Enable microphone in Settings -> Apps -> Google -> Permissions -> Microphone',
  speechRecognitionNotAvailable: 'Speech recognition is not available on this device',
  allowPhotosAccess: 'Allow Photos Access',
  allowPhotosAccessDescription:
    'To save images to your device, please allow the app access to your Photos. Please go to the app settings and grant the required permission.',
  errorSavingPhoto: 'Error Saving Photo',
  errorSavingPhotoDescription:
    "An error occurred while trying to save the photo. Please check your device's storage permissions and try again. If the problem persists, contact support for further assistance.",
  savedToPhotos: 'Saved to photos',
  weight: 'Weight',
  weightTracker: 'Weight Tracker',
  weightProgress: 'Weight Progress',
  weightGoal: 'Weight Goal',
  thisWillMakeItEasierToTrackYourProgress: 'This will make it easier to track your progress',
  yourWeight: 'Your Weight',
  currentWeight: 'Current weight',
  desiredWeight: 'Desired weight',
  // How far the weight is from the desired one. Some 12 letters.
  deviation: 'Deviation',
  // A weight follows on the next line, as in 3 kg.
  youHaveLost: "You've lost",
  // A weight follows on the next line, as in 3 kg.
  youHaveGained: "You've gained",
  // A whole number from 0 up.
  goalReachedPercent: '{{value}}% goal reached',
  // Stands before a weight in a small bubble.
  average: 'Average',
  // Menu entry: enter today’s weight.
  logWeight: 'Log Weight',
  editGoal: 'Edit Goal',
  // Fills an empty list: say what will appear here, not where.
  hereWillBeYourWeightHistory: 'Here will be your weight history',
  trackYourWeightToSeeYourProgress: 'Track your weight to see your progress',
  selectYourWeighInDate: 'Select your weigh-in date',
  whenDidYouStepOnTheScale: 'When did you step on the scale?',
  addPhoto: 'Add Photo',
  changePhoto: 'Change Photo',
  takeAPhoto: 'Take a Photo',
  photoLibrary: 'Photo Library',
  saveWithoutPhoto: 'Save without Photo',
  measurementSaved: 'Measurement Saved',
  discardChanges: 'Discard changes?',
  areYouSureYouWantToDiscardChanges:
    'Are you sure you want to discard changes? Any unsaved measurement will be lost.',
  // Answers the question whether to discard changes, beside Cancel: both must differ at a glance.
  discard: 'Discard',
  deleteMeasurement: 'Delete measurement?',
  areYouSureYouWantToDeleteThisMeasurement:
    'Are you sure you want to delete this measurement? This action cannot be undone.',
  // Button that leads to Home, to log a meal.
  trackFood: 'Track Food',
  // Legend of a chart: Monday to Friday, as against days with a higher goal.
  weekdays: 'Weekdays',
  yourStatsWillShowUpHere: 'Your stats will show up here',
  // Fills an empty chart. Food means a meal here, and to track means to log.
  trackYourFirstFoodToSeeYourProgress: 'Track your first food to see your progress',
  // Headline of a shared picture: what the meal came to.
  scanResults: 'Scan Results: {{value}} kcal',
  // Headline of a shared picture, for 2 days and more.
  shareStreakTitle: '{{days}} days streak with Dovu',
  shareStreakTitleForOneDay: '1 day streak with Dovu',
  shareStreakDescription:
    'Tracking calories is the best thing I’ve done for myself. You should try it too!',
  trackingCaloriesIsTheBest: 'Tracking calories is the best thing I’ve done for myself',
  yourSmartNutritionAssistant: 'Your Smart Nutrition Assistant',
  appearance: 'Appearance',
  // Stands under a character that may be chosen.
  unlocked: 'Unlocked',
  // Stands under a character that was a gift.
  exclusive: 'Exclusive',
  // What Dovu is, after its name.
  productDescriptor: 'Nutrition Tracker',
  newScanResultsDescription: 'Scan. Learn. Track. With Dovu - Nutrition Tracker App.',
  add: 'Add',
  skip: 'Skip',
  later: 'Later',
  height: 'Height',
  nutrition: 'Nutrition',
  // A whole number, 18 to 100 as a rule.
  yearsOld: '{{value}} years old',
  whatsNew: "What's new",
  // Stands under a badge that isn’t earned yet.
  locked: 'Locked',
  // A part of the app couldn't be drawn or loaded; the rest goes on.
  screenError: {
    title: 'This screen can’t be shown',
    description: 'What you’ve logged is safe. Open the screen again, or go on elsewhere.',
    reopen: 'Open Again',
  },
};
