/**
 * Lists the fixed texts that the event functions accept as actions, triggers, sources and states.
 * Many become the end of an event's name, as in "[Settings] Action - Rate the App"; others, such
 * as the meal plan triggers, are sent as property values. Changing a text therefore changes what
 * reports receive, while renaming a member only affects the code.
 */
export enum AnalyticsSettingsAction {
  rateTheApp = 'Rate the App',
  contactSupport = 'Contact Support',
  termsAndConditions = 'Terms and Conditions',
  privacyPolicy = 'Privacy Policy',
  deleteAccount = 'Delete Account',
  beginAgain = 'Begin Again',
  calorieGoalUpdated = 'Calorie Goal Updated',
  dietUpdated = 'Diet Updated',
  eatingStyleUpdated = 'Eating Style Updated',
  allergiesUpdated = 'Allergies Updated',
}

export enum AnalyticsMainAction {
  scanFood = 'Scan Food',
  // The app never sends this one.
  changeProgressRegime = 'Change Progress Regime',
  duckPressed = 'Duck Pressed',
}

/**
 * Sent as the property `trigger` when the meal plan screen is shown, so the event's name is the
 * same however users got there.
 */
export enum AnalyticsMealPlanTrigger {
  banner = 'Banner',
  push = 'Push',
  deeplink = 'Deeplink',
}

/**
 * Tells where a meal of the plan was logged from. It's sent as the property `source`, not as part
 * of the name.
 */
export enum AnalyticsMealPlanSource {
  banner = 'Meal Plan Banner',
  planScreen = 'Meal Plan Screen',
}

export enum AnalyticsMealPlanBannerState {
  promo = 'Promo',
  meals = 'Meals',
  dayComplete = 'Day Complete',
}

export enum AnalyticsCameraAction {
  // The leading space is part of the event's name in existing reports.
  photoButtonClicked = ' Photo Button Clicked',
  galleryOpened = 'Gallery Opened',
}

export enum AnalyticsResultAndFixAction {
  FixedResult = 'Fixed Result',
}

/**
 * These texts follow the prefix "[Meal Tape]" directly, without "Action - ": deleteMeal sends
 * "[Meal Tape] Delete Meal".
 */
export enum AnalyticsDailyLogAction {
  deleteMeal = 'Delete Meal',
  open = 'Open',
  trackAgain = 'Track Again',
}

/** `fasting` and `eating` are sent when users end that phase. */
export enum AnalyticsFastingAction {
  fasting = 'Fasting',
  eating = 'Eating',
  changePlan = 'Change Plan',
}

export enum AnalyticsWeightAction {
  changeTarget = 'Change Target',
  openLog = 'Open Log',
  openGallery = 'Open Gallery',
  addPhoto = 'Add Photo',
  editLog = 'Edit Log',
  addLog = 'Add Log',
  deleteLog = 'Delete Log',
  openChart = 'Open Chart',
}

export enum AnalyticsAppearanceAction {
  selectCharacter = 'Select Character',
  openCharacterSelect = 'Open Character Select',
}

export enum AnalyticsWellnessAction {
  appleHealthScreen = 'Apple Health Screen',
  appleHealthIntegration = 'Apple Health Integration',
  healthConnectScreen = 'Health Connect Screen',
  healthConnectIntegration = 'Health Connect Integration',
  activityDailyLog = 'Activity - Daily Log',
  activityShowAddScreen = 'Activity - Show Add Screen',
  activityAdd = 'Activity - Add',
  activityAddCustom = 'Activity - Add Custom',
}

/**
 * Appended to "[Wellness] Water - ", so these short words are only clear together with that
 * prefix.
 */
export enum AnalyticsWaterAction {
  add = 'Add',
  complete = 'Complete',
}

export enum AnalyticsYogaAction {
  start = 'Start',
  complete = 'Complete',
}

/**
 * Sent as the property `from` of the share events, which is why these lower-case values don't read
 * like the event names above.
 */
export enum AnalyticsShareFrom {
  main = 'main',
  result = 'result',
  log = 'log',
  streak = 'streak',
}

export enum AnalyticsMealInputEntryAction {
  text = 'Text',
  audio = 'Audio',
  photo = 'Photo',
  barcode = 'Barcode',
}

/**
 * Sent as a property of the single event "[Meal] Result - Action", unlike most action enums here,
 * whose text ends up in the name.
 */
export enum AnalyticsResultAction {
  fix = 'Fix',
  log = 'Log',
  close = 'Close',
}

export enum AnalyticsLoggingOptionsAction {
  selected = 'Selected',
  shown = 'Shown',
}
