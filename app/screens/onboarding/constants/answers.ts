// These values are stored and sent to analytics: don't even correct their spelling.

export enum OnboardingBefore {
  /**
   * String enums have no reverse mapping: finding the member for a stored value takes a search
   * through the entries.
   */
  tried = 'Ive tried but stopped',
  never = 'Never. It seems complex',
  stillDoing = 'Yes, and Im still doing it',
}

/**
 * `onboardingMotivationEmoji` needs an entry for each member, so a new one doesn't compile without
 * an emoji.
 */
export enum OnboardingMotivation {
  lookBetter = 'Look better',
  feelMoreConfident = 'Feel more confident',
  improveOverallHealth = 'Improve overall health',
  haveMoreEnergy = 'Have more energy',
  reduceStress = 'Reduce stress',
  supportMyImmuneHealth = 'Support my immune health',
  improveFocusAndClarity = 'Improve focus and clarity',
  detoxAndReset = 'Detox & reset',
  prepareForSpecialEvent = 'Prepare for a special event',
}

export enum OnboardingBarrier {
  foodCravings = 'Food cravings',
  tooManyFoodLimits = 'Too many food limits',
  lateNightSnacking = 'Late-night snacking',
  busySchedule = 'Busy schedule',
  unhealthyEatingHabits = 'Unhealthy eating habits',
  lackOfSupport = 'Lack of support',
  somethingElse = 'Something else',
}

/**
 * The values are texts, so they can't be compared or sorted as numbers of days.
 */
export enum OnboardingTrackNutrition {
  days50 = '50 days in a row',
  days30 = '30 days in a row',
  days14 = '14 days in a row',
  days7 = '7 days in a row',
}

/**
 * `noneOfTheAbove` decides the path in `graph`: a list that includes it skips the questions from
 * `diabetes` to `empathy`, even if it names other conditions too.
 */
export enum OnboardingHealthConditions {
  highBloodPressure = 'High blood pressure',
  highCholesterol = 'High cholesterol',
  heartDesease = 'Heart disease',
  depression = 'Depression / anxiety',
  other = 'Other',
  noneOfTheAbove = 'None of the above',
}

/**
 * `no` is a non-empty string and therefore truthy. Compare with the member instead of testing the
 * answer itself, and use `undefined` for a question that wasn't answered.
 */
export enum OnboardingDiabetes {
  type1 = 'Type 1',
  type2 = 'Type 2',
  preDiabetes = 'Pre-diabetes',
  no = 'No',
}

/**
 * Has a third state, so it can't be turned into a boolean without losing `consideringIt`.
 */
export enum OnboardingWeightLossMedication {
  yes = 'Yes',
  no = 'No',
  consideringIt = 'Considering it',
}

export enum OnboardingTrackMeals {
  everyMeal = 'Every meal',
  onlyMainMeals = 'Only main meals',
  whenIRemember = 'When I remember',
  occasionally = 'Occasionally',
}

export enum OnboardingFiberIntakeFrequency {
  everyDay = 'Every day',
  aFewTimes = 'A few times',
  rarely = 'Rarely',
  hardToRemember = 'Hard to remember',
}

/**
 * `aFewTimes` has another value here than in `OnboardingFiberIntakeFrequency`, so the two aren't
 * interchangeable despite the same name.
 */
export enum OnboardingEnergyDipsFrequency {
  daily = 'Daily',
  aFewTimes = 'A few times a week',
  rarely = 'Rarely',
  notSure = 'Not sure',
}

export enum OnboardingWakeRested {
  almostAlways = 'Almost always',
  often = 'Often',
  sometimes = 'Sometimes',
  rarely = 'Rarely',
  never = 'Never',
}

export enum OnboardingDietAffectsSleep {
  yes = 'Yes',
  sometimes = 'Sometimes',
  no = 'No',
  /**
   * Contains a typographic apostrophe, unlike "Don't remember last time" below. A comparison with
   * a typed text must use the same character.
   */
  dontKnow = 'I don’t know',
}

export enum OnboardingGoalApproach {
  onMyOwn = 'On my own',
  withPartner = 'With a partner',
  inGroup = 'In a group',
  notSureYet = 'I’m not sure yet',
}

/**
 * `onboardingBadEatingHabitsEmoji` leaves out five of these: snacking too often, big portions and
 * the three alcohol frequencies.
 */
export enum OnboardingBadEatingHabits {
  iLoveChocolateAndCandy = 'I love chocolate and candy',
  sodaIsMyBestFriend = 'Soda is my best friend',
  iConsumeALotOfSaltyFood = 'I consume a lot of salty food',
  imAMidnightSnacker = 'Im a midnight snacker',
  junkFoodIsMyGuiltyPleasure = 'Junk food is my guilty pleasure',
  iEatWheneverIFeelBad = 'I eat whenever I feel bad',
  iTendToOvereat = 'I tend to overeat',
  iWantsSayNoToADrink = 'I wants say no to a drink',
  iSnackTooOften = 'I snack too often',
  myPortionsGetTooBig = 'My portions get too big',
  iDrinkAlcoholOften = 'I drink alcohol often',
  iDrinkAlcoholSometimes = 'I drink alcohol sometimes',
  iDrinkAlcoholRarelyOrNever = 'I drink alcohol rarely or never',
  /**
   * The same text as in `OnboardingHealthConditions`, so a stored value alone doesn't tell which
   * question it answers.
   */
  noneOfTheAbove = 'None of the above',
}

/**
 * Two members mean yes and three mean no, so a check for experience with fasting has to name both
 * `yeah` members.
 */
export enum OnboardingTriedFasting {
  yeahIMDoingItNow = 'Yeah, I’m doing it now',
  yeahTriedItButNotAnymore = 'Yeah, tried it, but not anymore',
  noButSoundsCool = 'No, but sounds cool',
  nopeNoIdeaWhatThatIs = 'Nope, no idea what that is',
  nopeAndIMNotInterested = 'Nope, and I’m not interested',
}

export enum OnboardingEatOut {
  onlyAtHome = 'Only at home',
  sometimes = 'Sometimes',
  often = 'Often',
}

export enum OnboardingEatingOutChallenge {
  notKnowingCalories = 'Not knowing the calories',
  portionsTooBig = 'Portions are too big',
  fewHealthy = 'Few healthy options',
  nothingFine = "Nothing, it's fine",
}

export enum OnboardingCalorieGuessing {
  easy = 'Easy',
  moreOrLess = 'More or less',
  hard = 'Hard',
  haveNoIdea = 'I have no idea',
}

export enum OnboardingOrderingStyle {
  healthiestOption = 'I pick the healthiest option',
  balance = 'I balance taste and health',
  goForTaste = 'I mostly go for taste',
  dependsOnMood = 'Depends on my mood',
}

export enum OnboardingAlcoholRegularity {
  moreThanOnce = 'More than once a week',
  fewAMonth = 'A few times a month',
  fewAYear = 'A few times a year',
  doNotRemember = "Don't remember last time",
}

/**
 * `graph` leads from the page `alcoholRegularity` to `alcoholAmount` whatever the answer, so
 * people who don't drink need a choice here.
 */
export enum OnboardingAlcoholAmount {
  oneDrink = 'Just one drink',
  twoToThree = 'Two or three',
  more = 'More than that',
  doNotDrink = "I don't drink alcohol",
}

export enum OnboardingTraining {
  /**
   * Also stands for no training at all, which has no member of its own.
   */
  relaxedActivity = 'None or relaxed activity',
  lifting = 'Lifting',
  cardio = 'Cardio or recreational sports',
  cardioAndLifting = 'Cardio & lifting',
}
