/** Meal plan, yoga, statistics, streaks, goals and food preferences. */
export const planTexts = {
  mealPlan: {
    navTitle: 'Meal Plan',
    title: 'Your plan is ready!',
    startPlan: 'Start Plan',
    regenerate: 'Regenerate plan',
    // Remaining uses of the button above, 1 to 5.
    regenerationsLeft: '({{count}} left)',
    // Formatted date, e.g. Mar 3.
    nextPlanNotice: 'Your next plan will be ready on {{date}}',
    forecast: {
      // A weight and its unit, e.g. 0.4 kg.
      loss: 'Expected loss this week ≈ {{value}} {{unit}}',
      gain: 'Expected gain this week ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Breakfast',
      lunch: 'Lunch',
      dinner: 'Dinner',
      snack: 'Snack',
    },
    // Whole numbers: the calories and the preparation time of a dish.
    kcalTime: '{{kcal}} kcal • {{min}} min',
    // Button that suggests another dish.
    swap: 'Replace this meal',
    caloriesAndMacros: 'Calories & Macros',
    ingredients: 'Ingredients',
    instructions: 'Instructions',
    // Whole number.
    prepTime: 'Prep time: {{count}} min',
    // Replaces the amount of an ingredient such as salt.
    toTaste: 'To taste',
    banner: {
      title: 'Meal Plan',
      // On a narrow banner: about 30 letters.
      promoTitle: 'Your personal meal plan is ready!',
      getPlan: 'Get Plan',
      open: 'Open meal plan',
      dayComplete: 'Day Complete',
      dayCompleteDescription: "You've had all your meals for today",
    },
    push: {
      // Ends with the name of a dish.
      breakfast: 'Good morning! Breakfast today: {{name}}',
      lunch: "Lunch time! Today: {{name}}. Don't forget to log 🍽️",
      dinner: 'Dinner plan: {{name}}. How was your day?',
      comeBack: 'Your meal plan is waiting for you',
      planEnding: 'Your new plan is ready! Check your meals for the week',
    },
    activeTitle: 'Your Meal Plan',
    // Name of a meal, e.g. Breakfast.
    logMeal: 'Log {{name}}',
  },
  yoga: {
    slimmingYoga: 'Slimming Yoga',
    warmUpsAndBreathing: 'Warm-ups and Breathing',
    // Heading of recommended yoga courses.
    couplesForYou: 'Courses for You',
    // Duration of a course, a whole number.
    min: '{{value}} Min',
    // A whole number and a range of calories, e.g. 45-70.
    minBurnKcal: '{{time}} min • Burn {{kcalValue}} Kcal',
    expectedResult: 'Expected Result',
    startTraining: 'Start Training',
    exerciseList: 'Exercise List',
    // Hint above the video player to rotate the phone.
    fullScreen: 'It is more convenient to view videos in full-screen mode',
    gotIt: 'Got it',
    alert: {
      // The buttons mean “No, go back” and “Yes”.
      title: 'End practising?',
      description: 'Are you sure you want to end this course?',
      no: 'No, go back',
      yes: 'Yes, I’m sure',
    },
    warmUp: {
      title: 'Warm Up',
      subtitle: 'Complex for warming up',
      description:
        'A gentle start for the whole body. Slow stretches and bends wake up your muscles, get the lymph flowing and give your metabolism a nudge. Do them in the morning, or before any longer practice.',
      results: {
        1: 'Warm up your muscles.',
        2: 'Activation of lymph flow.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Abdominal retraction and breathing technique',
      // Safety: keep each condition of the last sentence.
      description:
        'A classic breathing technique from Hatha Yoga. Breathe out fully, hold your breath and draw your belly in and up under the ribs. Practise on an empty stomach, stop when you need air, and leave it out in pregnancy or with high blood pressure, heart disease, ulcers, glaucoma or a hernia.',
      results: {
        1: 'Massage the abdominal organs.',
        2: 'Blood supply to the abdomen.',
        3: 'Tones up the abdominal wall.',
      },
    },
    agilityAndLightness: {
      title: 'Agility and Lightness',
      subtitle: 'Body muscle strengthening and cleansing',
      description:
        'Flowing movements that take your spine in every direction. They strengthen your back, shoulders and hips and keep the lymph moving, so your body feels lighter. Breathe evenly and let each pose lead into the next.',
      results: {
        1: 'Increase of the spine mobility.',
        // The core is the abdominal and back muscles.
        2: 'Strengthening the muscles of the core, back, shoulder girdle and hips.',
      },
    },
    strengthAndFlexibility: {
      title: 'Strength and Flexibility',
      subtitle: 'Strengthening and reinforcement of muscles',
      description:
        'Longer holds build strength, and the stretches between them keep you supple. You’ll work your core, back and legs without any equipment. Take an easier version of a pose whenever you need one.',
      results: {
        // The core is the abdominal and back muscles.
        1: 'Strengthening core muscles.',
        2: 'Increase of the spine flexibility.',
        3: 'Improvement of muscles of the whole body.',
      },
    },
    toneAndBalance: {
      title: 'Tone and Balance',
      subtitle: 'Improves coordination and tone',
      // “Tone” means muscle tone.
      description:
        'Standing poses that ask for calm and a steady gaze. Small muscles in your feet, legs and belly learn to work together, and your whole body gains tone. Wobbling is part of the practice.',
      results: {
        1: 'Developing a better balance and coordination.',
        2: 'Improvement of muscle tone throughout the body.',
        3: 'Strengthening the abdominal muscles and back.',
      },
    },
    balanceAndEndurance: {
      title: 'Balance and Endurance',
      subtitle: 'Muscle strengthening and endurance improvement',
      // “Balances” are poses on one leg.
      description:
        'The most demanding of the courses. Balances and lunges follow one another with little rest, which trains your stamina, opens your hips and speeds up your metabolism. Keep your breath slow, and your body will follow.',
      results: {
        1: 'Enhances stamina.',
        2: 'Improves coordination and balance.',
        3: 'Strengthen tone of the body.',
        4: 'Increase in mobility of the hip joint.',
      },
    },
  },
  statistics: {
    title: 'Statistics',
    daysOfTracking: 'Days of tracking calories',
    daysWithGoal: 'Days with goal achieved',
    currentStreak: 'Current streak',
    longestStreak: 'Longest streak',
    dailyCalorieIntake: 'Daily Calorie Intake',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Activity Calories Burned',
    dailyWaterIntake: 'Daily Water Intake',
    waterGoal: 'Water Goal',
    trackWater: 'Track Water',
    // Placeholder of an empty chart.
    trackYourFirstWater: 'Track your first water intake to see your progress',
    trackActivity: 'Track Activity',
    trackActivityDescription: 'Track your first activity to see your progress',
    streaks: {
      title: 'Streaks',
      modal: {
        title1: 'What are streaks?',
        title2: 'Why are streaks important?',
        title3: 'How do streaks work?',
        description1:
          'A streak counts the days in a row on which you logged a meal. It starts at zero and grows by one each day you log your food.',
        description2:
          'Streaks help you keep a routine. After a while, logging is simply part of your day.',
        // “Track food” means to log a meal.
        description3_1: 'Your streak begins with the first food you track.',
        description3_2: 'A photo is enough: snap your meal and it counts.',
        description3_3:
          'Each day you track adds one to your streak. Miss a day, and it goes back to zero.',
        description3_4: 'Forgot a day? Fill it in later and your streak lives on.',
      },
    },
    yourStatsWillShow: 'Your stats will show up here',
    trackYourFirstFood: 'Track your first food to see your progress',
  },
  streak: {
    // Below a large number: 0, or 2 and more.
    title: 'days streak',
    // Below a large 1.
    titleForOneDay: 'day streak',
    description: 'Amazing! Each day counts towards achieving your goal!',
    // Encouragement for users without a streak.
    descriptionForZero: "Well it's still a good start!",
    // Button that opens a new badge.
    takeALook: 'Take a look',
    yourReward: 'Your Reward',
    rewardSkin: 'Bunny Skin for 7-Day Streak',
    gotIt: 'Got It',
    notifications: {
      // The user has chosen a number of days as their challenge.
      title: 'Day {{dayNumber}} of your challenge!',
      body: 'Log a meal today — your streak is waiting',
    },
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Day 1 Logging Badge',
    sevenDayStreakBadge: '7-Day Streak Badge',
    lastBadge: 'Last Badge',
    specialBadge: 'Special Badge',
    infoDescription:
      'Stay consistent and log your meals for 7 days in a row to earn this Special Badge!',
    newBadgeEarned: 'New badge earned',
    oneDayDescription:
      'Great! You’ve earned the Day 1 Logging Badge. Build a 7-day streak to earn the next Special Badge!',
    completedDescription:
      'Awesome! You’ve earned the 7-Day Streak Badge. Share your progress and keep the habit going!',
    oneDayModalDescription: 'You earned this badge by logging your first meal on Dovu',
    sevenDayModalDescription: 'You earned this Badge for keeping a 7-day logging streak',
    day7Badge: '7-Day Streak Badge',
  },
  nutritionGoals: 'Nutrition Goals',
  foodPreferences: {
    title: 'Food Preferences',
    eatingStyle: {
      title: 'Eating Style',
      whatsYourEatingStyle: "What's your eating style?",
      Everything: 'I eat everything',
      // Eats fish but no meat. These three are also shown on a meal’s badges: about 16 letters.
      Pescatarian: 'Pescatarian',
      Vegetarian: 'Vegetarian',
      Vegan: 'Vegan',
    },
    allergies: {
      title: 'Allergies & Intolerances',
      anyAllergies: 'Any allergies or intolerances?',
      selectAllThatApply: 'Select all that apply',
      // Allergens are also shown as warnings on a meal’s badges.
      Lactose: 'Lactose',
      Gluten: 'Gluten',
      // Safety: only tree nuts and peanuts, not beans or seeds. Use the terms of food labels.
      Nuts: 'Nuts, peanuts',
      none: 'None',
    },
  },
  nutritionGoalsModal: {
    title: 'Macronutrients',
    total: 'Total',
    // The sum of the three percentages above isn’t 100 yet.
    mustEqual100: 'Must equal 100%',
    calorieGoal: 'Calorie Goal',
    updatedCalorieGoal: 'Updated Calorie Goal',
    // Whole number.
    defaultGoal: 'Default Goal: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Save',
    // Whole number.
    currentKcal: 'Current: {{totalCalories}} kcal',
  },
  notifications: {
    title: 'Notifications',
  },
  // Whole numbers: the duration of an activity, and the burned calories.
  minKcal: '{{min}} min • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'New version available',
      description: 'We’ve added improvements and new features to make your experience better',
    },
    hard: {
      title: 'Please update the app',
      description: 'The latest version is required for security and performance improvements',
    },
    buttonTitle: 'Update now',
  },
  socialPromise: {
    promiseYourself: 'Promise yourself',
    pledge: 'I pledge to count calories and stay on track until I reach my desired weight',
    // The user has to keep pressing the button.
    holdToConfirm: 'Hold to confirm',
  },
};
