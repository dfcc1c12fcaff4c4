/** Capturing, recognising and editing meals. */
export const mealTexts = {
  meal: {
    caloriesMacros: 'Calories & Macros',
    amount: 'Amount',
    // Above the number of servings. About 10 letters.
    serving: 'Serving',
    calories: 'Calories',
    carbs: 'Carbs',
    protein: 'Protein',
    // Next to a number.
    fat: 'fat',
    ingredients: 'Ingredients',
    healthiness: 'Healthiness',
    addNewIngredient: 'Add new ingredient',
    // Must contain the title of the button “Fix Result”.
    wantToRefineYourResult: 'Want to refine your result? Tap “Fix Result” and let us know!',
    fixResult: 'Fix Result',
    // Adds the meal to the diary. The most important button of the app.
    logFood: 'Log Food',
    save: 'Save',
    whenDidYouEat: 'When did you eat?',
    today: 'Today',
    edit: 'Edit',
    logAgain: 'Log Again',
    share: 'Share',
    delete: 'Delete',
    editFavorite: 'Edit Favorite',
    // Currently unused.
    logThisFood: 'Log This Food?',
    logThisFoodDescription:
      "Do you want to add this food to today's intake? Unsaved results will be discarded.",
    discard: 'Discard',
    pleaseDontCloseApp: "Please don't close app or lock your device",
    scanFailedV2: 'Oops! Scan Failed',
    scanFailedDescriptionV2:
      "Looks like the photo was too blurry or dark, your internet connection wasn't strong, or we had trouble reading the barcode.",
    descriptionNotUnderstood: "We couldn't understand your description. Other words may help.",
    describeFood: 'Describe Food',
    includeDetailsLikePortionSizeIngredients: 'Include details like portion, size, or ingredients',
    changePhoto: 'Change Photo',
    metricGram: 'g',
    imperialGram: 'oz',
    metricMl: 'ml',
    imperialMl: 'fl oz',
    addMeal: 'Add Meal',
    bigLogButtonModal: {
      title: 'Ready to Log?',
      // “Food” means today’s meals. A large camera button is below.
      description: "Logging one meal keeps your progress steady. Want to add today's food?",
    },
  },
  mealEdit: {
    mealName: 'Meal Name',
    ingredientName: 'Ingredient Name',
    // Below an empty input: users can leave out what they don’t know.
    ingredientNameDescription:
      'Don’t know the nutrition or amount? No worries — Dovu will figure it out',
    tapNameToEdit: 'Tap name to edit',
    enterWhatYouAte: 'Enter what you ate',
    amountEaten: 'Amount eaten',
    // Option in a list of units, also read after a number.
    grams: 'grams',
    ounces: 'ounces',
    milliliters: 'milliliters',
    fluidOunces: 'fluid ounces',
    serving: 'serving',
    metricGram: 'g',
    imperialGram: 'oz',
    metricMl: 'ml',
    imperialMl: 'fl oz',
    calories: 'Calories',
    macronutrients: 'Macronutrients',
    carbs: 'Carbs',
    protein: 'Protein',
    fat: 'Fat',
    dovuNutritionBreakdown: 'Dovu AI nutrition breakdown',
    turnOffManually: 'Turn off to enter values manually',
    turnOnManually: 'Turn on to let AI calculate nutrition',
    addIngredient: 'Add Ingredient',
    invalidValueEntered: 'Invalid value entered',
    // Ends with the ingredient’s name as the user has typed it.
    calculatingNutritionFor: 'Calculating nutrition for <yellow>{{title}}</yellow>',
    continue: 'Continue',
    done: 'Done',
  },
  favoriteMeal: {
    title: 'Favorites',
    favoriteFoods: 'Favorite Foods',
    empty: {
      title: 'Looks like it’s empty here',
      description: 'Log something tasty and mark it as a favorite to begin your collection!',
    },
    addedToFavorites: 'Added to Favorites',
    removedFromFavorites: 'Removed from Favorites',
    addToFavorites: 'Add to Favorites',
    deleteAlert: {
      title: 'Delete From Favorites?',
      // “Food” means the favourite. The diary isn’t changed. The buttons are Delete and Cancel.
      description: 'Are you sure you want to delete this food? This cannot be undone.',
    },
  },
  camera: {
    // These five are shown in a row: about 9 letters each.
    describe: 'Describe',
    photo: 'Photo',
    barcode: 'Barcode',
    manual: 'Manual',
    // These four form one sentence, with images in between.
    topTextTakeA: 'Take a',
    topTextPhoto: 'photo',
    topTextOrScan: 'or scan a',
    topTextBarcode: 'barcode',
  },
  flash: 'Flash',
  fixScreen: {
    // The user corrects the recognised meal.
    title: 'Tell us what this food is!',
    placeholderText: 'Share your input here!',
    altPlaceholder: 'Describe the Food',
    description:
      'Include details like portion, size, or ingredients to help us make accurate changes!',
    altDescription:
      'Include details like portion, size, or ingredients to help us perform an analysis!',
    updateResult: 'Update Result',
    buttonText: 'Update',
  },
  loader: {
    // These five are shown one after another during recognition.
    analyzing: 'Analyzing',
    detecting: 'Detecting ingredients',
    calculating: 'Calculating calories',
    preparing: 'Preparing result',
    almostReady: 'Almost ready!',
  },
  photoExampleModal: {
    // “Moving” means to continue.
    title: 'Before Moving',
    // The “auxiliary box” is the frame in the camera preview.
    description:
      'Please upload or take a photo of the food as shown in the image. If taking a photo, make sure that food is placed in the auxiliary box',
    // Heading of photos that the app can recognise well.
    goodExample: 'Good photo examples',
    // Heading of photos that the app can’t recognise well.
    badExample: 'Bad photo examples',
    gotIt: 'Got It',
  },
  dietaryBadgesModal: {
    title: 'About these badges',
    // Safety: must not sound like a guarantee. Users have to check allergens themselves.
    description:
      "Badges show how a food fits your eating style and allergies, based on the ingredients we detect. AI isn't perfect — always double-check ingredients you need to avoid.",
    gotIt: 'Got It',
    ingredientsUndetected: 'Ingredients undetected',
    // These three are warnings on small badges: the meal contains this. About 16 letters.
    animalProducts: 'Animal products',
    meat: 'Meat',
    fish: 'Fish',
  },
  mealDescribe: {
    // In capitals, above the input.
    title: 'DESCRIBE YOUR MEAL — BY VOICE OR TEXT',
    hint: 'e.g 2 shrimp tacos with slaw and pineapple juice',
    tapToType: 'Tap to type',
  },
  speechToTextLanguageModal: {
    title: 'Select a language for speech',
    description: 'This ensures the accuracy and quality of\u00a0speech recognition',
  },
  alertErrorTakePhoto: {
    title: 'No space left on device',
    description:
      'An error occurred while attempting to take a photo. Please free up space on your device and try again',
    ok: 'Ok',
  },
  insufficientMemoryAlert: {
    // About the phone’s storage for photos.
    title:
      'Please ensure that your device has sufficient memory to complete this action and then try again',
    button: 'Ok',
    // Shown instead of `title` in browsers.
    unreadableTitle: 'This photo can’t be opened. JPEG and PNG are supported.',
  },
  analysisAfterBackgroundAlert: {
    // “Leave” means to close the app or switch to another one, not to sign out.
    title: 'Please do not leave the application until the end of the result generation',
    ok: 'Ok',
  },
  wantToRefineYourResult: 'Want to refine your result?',
  servings: 'Servings',
  grams: 'Grams',
  logOptionsModal: {
    title: "What's the easiest way for you to log a meal?",
    takePhoto: 'Take a picture',
    scanBarcode: 'Scan a barcode',
    voiceLogging: 'Voice logging',
    textInput: 'Text input',
    caloriesInput: 'Calories/macros input',
  },
  newLogOptionsModal: {
    title: 'What’s the easiest way for\u00a0you\u00a0to\u00a0log a meal?',
    takePhoto: 'Take a Photo',
    scanBarcode: 'Scan a Barcode',
    voiceInput: 'Voice Input',
    typeMeal: 'Type a Meal',
    enterCalories: 'Enter Calories & Macros',
  },
  lowHealthScore: 'Low Health Score',
  mediumHealthScore: 'Medium Health Score',
  highHealthScore: 'High Health Score',
  updateDetails: 'Update Details',
  // Must contain the title of the button “Update Details”.
  updateDetailsDescription: 'Want to refine your result? Tap “Update Details” and let us know!',
  viewMoreDetails: 'View More Details',
  errorBanner: {
    title: 'Uh-oh! Scan Failed',
    description:
      'The photo may be blurry or dark, the connection weak, or there’s no food in the picture.',
    altDescription:
      'The barcode may be hard to read, the connection weak, or the product new to us.',
    retry: 'Try Again',
    close: 'Close',
    support: 'Contact Support',
  },
  productCancelAlert: {
    // Confirmation before closing a meal that isn’t logged. “Track” means to log.
    title: 'Leave without tracking?',
    description: 'This food hasn’t been added to your day yet.',
    // Closes the meal without logging it.
    discard: 'Discard',
    // Keeps the meal open, without logging it.
    keep: 'Keep',
  },
  productConfirmAlert: {
    // A humorous saying.
    title: 'What’s eaten is eaten!',
    description: 'Add this food to today’s log?',
    yes: 'Yes, track it',
    no: 'Not now',
    dontShowAgain: 'Don’t show again',
  },
  cameraTutorial: {
    title: 'Take a clear photo',
    description:
      'Hold your phone above the plate, find good light, and keep all the food in the frame',
  },
  describeFood: 'Describe Food',
  describeFoodDescription: 'Include details like portion, size, or ingredients',
  scan: 'Scan',
};
