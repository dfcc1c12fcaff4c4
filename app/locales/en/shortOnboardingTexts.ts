/** The short onboarding. */
export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Calorie and macro tracking.\nMade simple.',
    },
    getStarted: 'Get Started',
    gender: {
      title: 'What’s your sex?',
      description:
        'Biological sex helps us personalize your results by accounting for differences in metabolism, muscle mass, and hormones',
    },
    height: {
      title: 'How tall are you?',
    },
    weight: {
      title: "What's your current weight?",
    },
    targetWeight: {
      title: "What's your target weight?",
    },
    bmr: {
      title: 'Your estimated Basal Metabolic Rate',
      description:
        'BMR is the number of calories your body needs at rest, just to keep functioning. Movement and exercise add more on top.',
    },
    activityLevel: {
      title: "What's your activity level?",
      description:
        'Choose your daily activity level outside of exercise, like work, hobbies, and daily movement',
      sedentary: {
        title: 'Sedentary',
        description: 'Usually under 5,000 steps/day',
      },
      moderately: {
        title: 'Moderately active',
        description: 'Usually 5,000–15,000 steps/day',
      },
      veryActive: {
        title: 'Very active',
        description: 'Usually over 15,000 steps/day',
      },
    },
    stepGoal: {
      title: 'Set your daily step goal',
      description:
        'We recommend aiming for around 10,000 steps a day to stay active and support your health',
      // Shown below a large number.
      unit: 'Steps',
    },
    exercise: {
      title: 'How often do you exercise?',
      description:
        'Choose how many sports, cardio, or strength training sessions you plan to do each week',
      sessionsAWeek: {
        zero: '0 sessions / week',
        oneToThree: '1-3 sessions / week',
        fourToSix: '4-6 sessions / week',
        sevenPlus: '7+ sessions / week',
      },
    },
    training: {
      title: 'Are you currently training or planning to start?',
      description: 'No pressure — we’ll use this to personalize your calorie and activity goals',
      relaxedActivity: 'None or relaxed activity',
      // Weightlifting.
      lifting: 'Lifting',
      cardio: 'Cardio or recreational sports',
      cardioAndLifting: 'Cardio & lifting',
    },
    amr: {
      title: 'Your estimated Total Daily Energy Expenditure',
      // Don’t translate “TDEE”, the calories that maintain the weight.
      description:
        'TDEE is the number of calories you burn in a full day, including movement and exercise. This is what you need to maintain your current weight.',
    },
    workouts: {
      title: 'Include workout calories in your daily goal?',
      include: {
        title: 'Yes, include workout calories',
        description: 'Your daily goal adjusts based on calories burned during exercise',
      },
      keepSeparate: {
        // Burned calories aren’t added to the goal.
        title: 'No, keep them separate',
        description:
          'Your daily goal stays fixed, based on your estimated activity level. Burned calories are still tracked.',
      },
    },
    diet: {
      title: "What's your diet type?",
      balanced: {
        title: 'Balanced',
        description: 'An even mix of carbs, protein & fat',
      },
      lowCarb: {
        title: 'Low carb',
        description: 'Fewer carbs, more protein & fat',
      },
      keto: {
        title: 'Keto',
        description: 'Very low carb, high fat',
      },
      highProtein: {
        title: 'High-protein',
        description: 'Extra protein to build & keep muscle',
      },
      lowFat: {
        title: 'Low fat',
        description: 'Less fat, lighter meals',
      },
      vegetarian: {
        title: 'Vegetarian',
        description: 'Plant-based diet that excludes meat and fish',
      },
    },
    recommended: 'Recommended',
    mealRouting: {
      // The user selects two times of day.
      title: 'When do you usually eat the first and last meal of the day?',
    },
    speed: {
      recommendation: 'The recommended pace follows public health guidelines for adults.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analyzing your information...',
        creatingPersonalizedPlan: 'Creating your personalized plan...',
        allSet: 'All set',
        planReady: 'Your plan is ready!',
      },
      title: 'Tailoring your program',
      customizingHealthPlan: 'Customizing health plan',
      applyingBmrFormula: 'Applying BMR formula',
      estimatingYourMetabolicAge: 'Estimating your metabolic age',
      finalizingResults: 'Finalizing results',
    },
  },
};
