/** What a screen reader says for controls that show no text. */
export const accessibility = {
  profileButtonHint: 'Open settings',
  profileButtonLabel: 'Profile',
  characterButtonHint: 'Choose character',
  characterButtonLabel: 'Character',
  dailyLogModalLabel: 'List of foods eaten today',
  onboardingLanguageButtonHint: 'Select interface language',
  // The language’s code, as in pt-BR.
  onboardingLanguageButtonLabel: 'Current language {{language}}',
  // The language’s own name, as in Deutsch.
  onboardingLanguageToggleButtonHint: 'Change the current interface language to {{language}}',
  // Leads to the screen before.
  backButtonLabel: 'Back',
  // After a planned meal's name, when it was eaten.
  eatenLabel: 'Eaten',
  // After a day of the streak's week, when a meal was logged on it, and when none was.
  dayLoggedLabel: 'Meal logged',
  dayNotLoggedLabel: 'No meal logged',
  closeButtonHint: 'Close',
  closeButtonLabel: 'Close',
  onboardingContinueButtonHint: 'Continue onboarding',
  selectionItemHint: 'Select this item',
  onboardingSpeedSliderHint: 'Swipe up or down to change speed',
  scanButtonLabel: 'Food scan',
  takePhotoButtonLabel: 'Take photo',
  takePhotoButtonHint: 'Point the camera at the food and press the button',
  switchCameraLabel: 'Switch camera',
  galleryButtonLabel: 'Gallery',
  galleryButtonHint: 'Choose a photo from the gallery',
  // Two whole numbers, as in 1 250 and 2 000.
  caloriesEatenLabel: '{{eaten}} kcal eaten out of {{norm}} kcal',
  revertLabel: 'Revert',
  deleteLabel: 'Delete',
  revertTodayHint: 'Go back to today',
  calendarItemExit: 'Exit calendar',
  calendarHint: 'Go to calendar',
  calendarItemHint: 'Go to day or swipe vertically to exit',
  duckButtonHint: 'Tap to interact with the duck',
  duckButtonLabel: 'Duck',
  streakButtonHint: 'Open streak details',
  previousMonthButtonLabel: 'Previous month',
  previousMonthButtonHint: 'Show previous month',
  nextMonthButtonLabel: 'Next month',
  nextMonthButtonHint: 'Show next month',
  playLabel: 'Play',
  pauseLabel: 'Pause',
  previousExerciseLabel: 'Previous exercise',
  nextExerciseLabel: 'Next exercise',
  muteLabel: 'Sound off',
  unmuteLabel: 'Sound on',
  rotateLabel: 'Turn the picture',
  videoPositionLabel: 'Position in the video',
  // Confirms the button “Start Plan” of the meal plan.
  planStartedLabel: 'Plan started',
  // Each names one wheel of a picker for a date, a time of day, or a weight such as 70.5.
  wheels: {
    day: 'Day',
    month: 'Month',
    year: 'Year',
    hour: 'Hour',
    minute: 'Minute',
    dayPeriod: 'AM/PM',
    // The digit after the decimal point.
    tenths: 'Tenths',
  },
};
