// The values are stored: don't change them.

export enum ThemeName {
  light = 'light',
  dark = 'dark',
}

export enum Gender {
  male = 'male',
  female = 'female',
}

export enum DietType {
  balanced = 'Balanced',
  lowCarb = 'Low-carb',
  keto = 'Keto',
  highProtein = 'High-protein',
  lowFat = 'Low-fat',
  vegetarian = 'Vegetarian',
  custom = 'Custom',
}

export enum EatingStyle {
  everything = 'Everything',
  pescatarian = 'Pescatarian',
  vegetarian = 'Vegetarian',
  vegan = 'Vegan',
}

export enum FoodAllergy {
  none = 'None',
  lactose = 'Lactose',
  gluten = 'Gluten',
  nuts = 'Nuts',
}

export enum UsageTarget {
  loseWeight = 'lose weight',
  maintainCurrentWeight = 'Maintain Current Weight',
  gainWeight = 'gain weight',
  buildMuscle = 'Build Muscle',
  eatMindfully = 'Eat Mindfully',
  somethingElse = 'Something Else',
}

/** The mascots. */
export enum Character {
  zavevi = 'Zavevi',
  bamboo = 'Bamboo',
  whisky = 'Whisky',
  kurwin = 'Kurwin',
  cappy = 'Cappy',
  blobbo = 'Blobbo',
  robbin = 'Robbin',
}

/** Badges for streaks of one and seven days. Currently, users can't earn new ones. */
export enum StreakChallenge {
  newYearOneDay = 'New Year One Day',
  newYearSevenDays = 'New Year Seven Days',
}
