/** Accessibility labels of controls without visible text. */
export const accessibility = {
  profileButtonHint: 'Open settings',
  profileButtonLabel: 'Profile',
  characterButtonHint: 'Choose character',
  characterButtonLabel: 'Character',
  dailyLogModalLabel: 'List of foods eaten today',
  onboardingLanguageButtonHint: 'Select interface language',
  // Language code, e.g. pt-BR.
  onboardingLanguageButtonLabel: 'Current language {{language}}',
  // The language’s name in that language, e.g. Deutsch.
  onboardingLanguageToggleButtonHint: 'Change the current interface language to {{language}}',
  // Returns to the previous screen.
  backButtonLabel: 'Back',
  // Read after the name of a planned meal that was eaten.
  eatenLabel: 'Eaten',
  // These two are read after a day of the streak’s week.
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
  // Whole numbers, e.g. 1 250 and 2 000.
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
  // Announced after the button “Start Plan” was pressed.
  planStartedLabel: 'Plan started',
  // Labels of the wheels in date, time and weight pickers.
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
