/** Shared texts, and those of weight, charts and sharing. */
export const commonTexts = {
  continue: 'Continue',
  cancel: 'Cancel',
  done: 'Done',
  delete: 'Delete',
  confirm: 'Confirm',
  save: 'Save',
  no: 'No',
  yes: 'Yes',
  // Column heading for changes of weight: a noun, not a button.
  change: 'Change',
  // Column heading.
  date: 'Date',
  history: 'History',
  today: 'Today',
  days: 'Days',
  months: 'Months',
  share: 'Share',
  saveImage: 'Save Image',
  seeAll: 'See All',
  tryAgain: 'Try Again',
  // Button next to the question whether the result is wrong. About 10 letters.
  fixIt: 'Fix It',
  interfaceLanguage: 'Interface Language',
  // Shown below a progress indicator. “Close” doesn’t mean to sign out.
  dontClose: "Please don't close app or lock your device",
  measures: {
    cm: 'cm',
    ft: 'ft',
    kg: 'kg',
    lb: 'lb',
    g: 'g',
  },
  // Number with up to one decimal, e.g. 4.2.
  gram: '{{count}} g',
  // Whole number with separated thousands, e.g. 1 250.
  kcal: '{{count}} kcal',
  kCalories: 'kcal',
  protein: 'Protein',
  fat: 'Fat',
  carbs: 'Carbs',
  fiber: 'Fiber',
  sugar: 'Sugar',
  sodium: 'Sodium',
  // Shown below a number, e.g. 1,250 calories eaten.
  caloriesEaten: 'calories eaten',
  // Chart legend: calories burned by activities.
  burned: 'Burned',
  calorieGoal: 'Calorie Goal',
  dietType: 'Diet Type',
  checkNotificationTitle: 'Allow notifications',
  checkNotification:
    'Enable notifications for our application in your Phone Settings. After that, you can enable and set reminders in the App.',
  // Button that opens the phone’s settings.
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
  // Difference between the weight and the target weight. About 12 letters.
  deviation: 'Deviation',
  // Followed by a weight on the next line, e.g. 3 kg.
  youHaveLost: "You've lost",
  // Followed by a weight on the next line, e.g. 3 kg.
  youHaveGained: "You've gained",
  // Whole number.
  goalReachedPercent: '{{value}}% goal reached',
  // Followed by a weight, in a small bubble.
  average: 'Average',
  // Menu item: enter today’s weight.
  logWeight: 'Log Weight',
  editGoal: 'Edit Goal',
  // Placeholder of an empty list: what will appear here, not where.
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
  // Button next to “Cancel”: both must be easy to tell apart.
  discard: 'Discard',
  deleteMeasurement: 'Delete measurement?',
  areYouSureYouWantToDeleteThisMeasurement:
    'Are you sure you want to delete this measurement? This action cannot be undone.',
  // Button that opens the home screen, to log a meal.
  trackFood: 'Track Food',
  // Chart legend: Monday to Friday, not weekends, which have a higher goal.
  weekdays: 'Weekdays',
  yourStatsWillShowUpHere: 'Your stats will show up here',
  // Placeholder of an empty chart. “Track food” means to log a meal.
  trackYourFirstFoodToSeeYourProgress: 'Track your first food to see your progress',
  // Title of a shared image: the calories of the meal.
  scanResults: 'Scan Results: {{value}} kcal',
  // Title of a shared image, for 2 or more days.
  shareStreakTitle: '{{days}} days streak with Dovu',
  shareStreakTitleForOneDay: '1 day streak with Dovu',
  shareStreakDescription:
    'Tracking calories is the best thing I’ve done for myself. You should try it too!',
  trackingCaloriesIsTheBest: 'Tracking calories is the best thing I’ve done for myself',
  yourSmartNutritionAssistant: 'Your Smart Nutrition Assistant',
  appearance: 'Appearance',
  // Shown below a character that can be selected.
  unlocked: 'Unlocked',
  // Shown below a character that was a gift.
  exclusive: 'Exclusive',
  // Shown after the name “Dovu”.
  productDescriptor: 'Nutrition Tracker',
  newScanResultsDescription: 'Scan. Learn. Track. With Dovu - Nutrition Tracker App.',
  add: 'Add',
  skip: 'Skip',
  later: 'Later',
  height: 'Height',
  nutrition: 'Nutrition',
  // Whole number, usually 18 to 100.
  yearsOld: '{{value}} years old',
  whatsNew: "What's new",
  // Shown below a badge that the user hasn’t earned yet.
  locked: 'Locked',
  // Shown by an error boundary: a part of the app failed to render or load, the rest works.
  screenError: {
    title: 'This screen can’t be shown',
    description: 'What you’ve logged is safe. Open the screen again, or go on elsewhere.',
    reopen: 'Open Again',
  },
};
