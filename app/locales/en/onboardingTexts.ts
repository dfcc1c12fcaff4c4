/** The full onboarding, its experiments, and the mini onboarding. */
export const onboardingTexts = {
  onboarding: {
    next: 'Next',
    skip: 'Skip',
    pagesUpdated: {
      intro: {
        title: 'Dovu Nutrition Tracker',
        // Calories and macronutrients are logged immediately, together with the meal.
        description: 'Snap your meal to instantly log foods, analyze calories and macros.',
        subDescription: 'No manual input needed!',
        // Button that continues.
        thatGood: "That's Good!",
        alreadyHaveAccount: 'Already have an account?',
        signIn: 'Sign In',
      },
      gender: {
        title: 'Choose your gender',
        description: 'We use this information to estimate calorie needs more accurately',
        male: 'Male',
        female: 'Female',
        preferNotToAnswer: 'Prefer not to answer',
      },
      activityLevel: {
        title: 'How active is your typical day?',
        description: 'This helps us estimate how many calories your body burns daily',
        sedentary: {
          title: 'Mostly sitting',
          description: 'Desk work, little movement',
        },
        lowActive: {
          title: 'Light movement',
          description: 'Some walking, errands, housework',
        },
        active: {
          title: 'Active',
          description: 'On your feet for most of the day',
        },
        veryActive: {
          title: 'Very active',
          description: 'Physical work or hard training daily',
        },
      },
      before: {
        title: 'Have you ever tracked calories?',
        tried: 'I’ve tried it before',
        never: 'Never',
        stillDoing: 'I’m doing it now',
      },
      goal: {
        title: 'What’s your main goal?',
        loseWeight: 'Lose Weight',
        maintainCurrentWeight: 'Maintain my weight',
        gainWeight: 'Gain Weight',
      },
      motivation: {
        title: ' What do you want to improve?',
        lookBetter: 'Look better',
        feelMoreConfident: 'Feel more confident',
        improveOverallHealth: 'Improve overall health',
        haveMoreEnergy: 'Have more energy',
        reduceStress: 'Reduce stress',
        supportMyImmuneHealth: 'Support my immune health',
        improveFocusAndClarity: 'Improve focus and clarity',
        detoxAndReset: 'Detox and reset',
        prepareForSpecialEvent: 'Prepare for a special event',
      },
      weAreHere: {
        title: "We're here for you!",
        soundsGreat: 'Sounds Great',
        // On good and bad days.
        description:
          'Some days will be easy and some won’t. We’ll be with you on both, all the way to your goal.',
      },
      longTerm: {
        title: 'Dovu provides long-term Effect',
        subDescription: '80% of Dovu users keep their progress steady even after six months',
      },
      birthday: {
        // Above a picker of years. The full date isn’t needed.
        title: 'What year were you born?',
        description: 'Sharing your age will help us customize your unique fasting plan',
      },
      units: {
        title: 'Which units do you use?',
        description:
          'The measuring system you select will be applied to all measurements in the application',
        metric: 'Metric (m, kg, ml)',
        imperial: 'Imperial (ft, lb, fl oz)',
      },
      height: {
        title: 'What’s your height?',
        description: 'Approximate is perfectly fine',
      },
      weight: {
        title: "What's your weight?",
        description: 'Approximate is perfectly fine',
      },
      targetWeight: {
        title: 'Enter your target weight',
        description: 'This will make it easier to track your progress',
      },
      greatGoal: {
        titles: {
          // Contains a weight, e.g. 5 kg.
          loseWeight:
            'Losing <highlight>{{value}}</highlight> is a realistic target — and easier than you think',
          gainWeight:
            'Gaining <highlight>{{value}}</highlight> is a realistic target — and easier than you think',
          maintainCurrentWeight:
            'Maintaining <highlight>{{value}}</highlight> is easier than you think',
        },
        description:
          '92% of users say their progress is noticeable with Dovu and that results last',
        imReadyToStart: 'I’m Ready to Start',
      },
      workouts: {
        title: 'How often do you do workouts?',
        description: 'This helps us calculate your daily calorie needs more accurately',
        regularly: {
          title: 'Regularly',
          description: '3–5 times a week or more',
        },
        sometimes: {
          title: 'Sometimes',
          description: '1–2 times a week',
        },
        rarelyOrNever: {
          title: 'Rarely or never',
          description: 'Less than once a week',
        },
      },
      speed: {
        titles: {
          default: 'How fast do you want to reach your goal?',
          maintainCurrentWeight: 'Your weight can naturally fluctuate',
        },
        sliderTitles: {
          loseWeight: 'Weight loss per week',
          gainWeight: 'Weight gain rate per week',
        },
        slow: 'Slow',
        recommended: 'Recommended',
        optimal: 'Optimal',
        fast: 'Fast',
        dangerous: 'Dangerous',
        notes: {
          // Range of weights, e.g. 0.5–1 kg.
          loseWeight:
            'Weight loss of {{value}} per week is a safe and sustainable rate for most people',
          // Range of weights per week, e.g. 0.6–0.8 kg/week. “Fat” means body fat.
          gainWeight:
            'Fast weight gain ({{value}}/week) can speed up results, but may increase fat gain',
          // Typical variation of the weight, e.g. 2–3 kg.
          maintainCurrentWeight:
            'It may vary by {{value}} throughout the week. For healthy people this is normal and doesn’t mean gaining or losing fat',
        },
      },
      addCalories: {
        // Whether burned calories are added to the goal. The answers are Yes and No.
        title: 'Should we adjust calories when you exercise?',
        description: 'This helps avoid undereating on active days',
      },
      looseTwice: {
        titles: {
          // A general statement, not about this user.
          loseWeight: 'People lose more weight with guidance than alone',
          gainWeight: 'People gain more weight with guidance than alone',
          maintainCurrentWeight:
            'People find it twice as easy to maintain their weight with guidance as on their own',
        },
        description:
          'Our members reported that the app helped them to achieve long-lasting weight loss goals.',
        note: 'Dovu helps you follow a plan and stick to it',
        goingSoloDesc: 'Going solo',
        withDovuDesc: 'With Dovu',
      },
      trackNutrition: {
        title: 'How consistent do you want to be?',
        description: 'Even short streaks build powerful habits',
        days50: {
          title: '50 days in a row',
          // One word of praise for the selected goal. The first one is the strongest.
          description: 'Superb',
        },
        days30: {
          title: '30 days in a row',
          description: 'Incredible',
        },
        days14: {
          title: '14 days in a row',
          descriptionUpd: 'Great',
        },
        days7: {
          title: '7 days in a row',
          description: 'Good',
        },
      },
      habit: {
        title: 'Consistency builds habit',
        description:
          'Pick a moment to log, and keep it every day. Soon it will feel as normal as brushing your teeth.',
        gotIt: 'Got It!',
      },
      trackMeals: {
        title: 'How do you plan to track your meals?',
        everyMeal: {
          title: 'Every meal',
          description: 'Snacks and drinks included',
        },
        onlyMainMeals: {
          title: 'Only main meals',
          description: 'Breakfast, lunch, and dinner',
        },
        whenIRemember: {
          title: 'When I remember',
          description: 'A reminder or two will help',
        },
        occasionally: {
          title: 'Occasionally',
          description: 'Just to check in now and then',
        },
      },
      ultimateChoice: {
        // Dovu’s AI was trained with that many logged meals.
        title: 'Over <highlight>200 MILLION</highlight> food logs power Dovu AI',
        // Because of these meals, 92 % of its estimates are right.
        description: 'Real user logs help Dovu deliver calorie estimates with 92% accuracy',
      },
      badEatingHabits: {
        title: 'Which habits do you want to improve?',
        iLoveChocolateAndCandy: 'I love chocolate and candy',
        sodaIsMyBestFriend: 'Soda is my best friend',
        iConsumeALotOfSaltyFood: 'I eat a lot of salty food',
        imAMidnightSnacker: 'I’m a midnight snacker',
        junkFoodIsMyGuiltyPleasure: 'Junk food is my guilty pleasure',
        iEatWheneverIFeelBad: 'I eat whenever I feel bad',
        iTendToOvereat: 'I tend to overeat',
        iWantsSayNoToADrink: 'I can’t say no to a drink',
        noneOfTheAbove: 'None of the above',
      },
      dietType: {
        title: "What's your diet type?",
        description: 'This will be used to calibrate your custom plan',
        balanced: {
          title: 'Balanced',
          description: 'Enjoy everything',
        },
        lowCarb: {
          title: 'Low-carb',
          description: 'Largely protein & fat, restricted carbs',
        },
        keto: {
          title: 'Keto',
          description: 'High fat, some protein, low carb',
        },
        highProtein: {
          title: 'High-protein',
          description: 'Protein-rich foods first',
        },
        lowFat: {
          title: 'Low-fat',
          description: 'Less fat-rich foods',
        },
        vegetarian: {
          title: 'Vegetarian',
          description: 'Meat-free and fish-free food',
        },
        balancedDescription: 'Easy to keep up, at home and when you eat out',
        lowCarbDescription: 'Steady energy, with fewer sweets and starches',
        ketoDescription: 'A strict plan for those who don’t miss bread',
        highProteinDescription: 'Keeps you full longer and supports your muscles',
        lowFatDescription: 'Lighter meals with bigger portions',
      },
      dietaryRestriction: {
        title: 'Do you have any dietary restrictions we should know about?',
        // Those about allergens are also shown on a meal’s badges. About 16 letters.
        lactoseFree: 'Lactose Free',
        sugarFree: 'Sugar Free',
        glutenFree: 'Gluten Free',
        // Safety: only tree nuts and peanuts, not beans or seeds.
        nutFree: 'No nuts or peanuts',
        none: 'None',
      },
      clock: {
        // The times of meals matter as much as the way of eating.
        title: 'How we eat is as important as when we eat',
        // With a normal appetite, but not extremely hungry.
        description: 'Regular meal times help you arrive at the table hungry, not starving.',
        gotIt: 'Got It!',
      },
      countMeals: {
        title: 'How many meals do you eat a day?',
      },
      fasting: {
        title: 'Have you tried intermittent fasting?',
        yeahIMDoingItNow: 'Yeah, I’m doing it now',
        yeahTriedItButNotAnymore: 'Yeah, tried it, but not anymore',
        noButSoundsCool: 'No, but sounds cool',
        nopeNoIdeaWhatThatIs: 'Nope, no idea what that is',
        nopeAndIMNotInterested: 'Nope, and I’m not interested',
      },
      mealRouting: {
        // The user selects two times of day.
        title: 'When do you usually eat the first and last meal of the day?',
        firstMeal: 'First meal',
        lastMeal: 'Last meal',
      },
      where: {
        title: 'Do you eat out?',
        onlyAtHome: 'Only at home',
        sometimes: 'Sometimes',
        often: 'Often',
      },
      notification: {
        title: 'Hit your goal faster and easier 🚀',
        allowNotifications: 'Allow Notifications',
        description:
          'A short nudge at mealtimes is all it takes to keep logging. Turn on reminders and we’ll send you one.',
      },
      magic: {
        // Shown while the plan is calculated.
        title: 'Tailoring your program',
        customizingHealthPlan: 'Customizing health plan',
        applyingBmrFormula: 'Applying BMR formula',
        estimatingYourMetabolicAge: 'Estimating your metabolic age',
        finalizingResults: 'Finalizing results',
      },
      personalPlan: {
        title: 'Congratulations!',
        description: 'Your personal health plan is ready!',
        // Followed by the next text on a separate line, e.g. 70 kg by March 3.
        youCanReach: 'You can reach',
        reachDate: '{{value}} by {{date}}!',
        kcalDay: 'kcal / day',
        // Whole numbers, e.g. 50.
        carbsPercent: 'Carbs ({{value}}%)',
        proteinPercent: 'Protein ({{value}}%)',
        fatPercent: 'Fat ({{value}}%)',
        youCanEditThisAnytime: 'You can edit this anytime',
        howToReachYourGoals: 'How to reach your goals',
        howToKeepYourWeight: 'How to keep your weight',
        youSeePositiveEffects: "You'll see positive effects on your health soon",
        letsGetStarted: "Let's Get Started!",
        trackYourFood: 'Track your food — make it a habit',
        followYourDailyCalorieRecommendation: 'Follow your daily calorie recommendation',
        balanceYourCarbs: 'Balance your carbs, protein, and fat',
        reducedRiskOfDiabetes: 'Eating well and moving more can lower the risk of type 2 diabetes',
      },
      cheatMeal: {
        title: 'Wanna eat a bit more on weekends?',
        description:
          'Sometimes a cheat meal on weekends makes it easier to stick to your goals. Just an idea, though <bold>— your plan, your rules!</bold>',
        saturdaysSundays: 'Yes, on Saturdays and Sundays',
        fridaysSaturdaysSundays: 'Yes, on Fridays, Saturdays and Sundays',
        fridaysSaturdays: 'Yes, on Fridays and Saturdays',
        noIdRatherNot: 'No, I’d rather not',
        notSureMaybe: 'Not sure, maybe',
      },
      weekdays: {
        // Shown to users who want to eat more on weekends.
        title: "No worries, we'll help you stay on track!",
        description:
          'On weekends, your calorie goals will be higher if your plan allows it, so enjoy your time off! Losing weight takes longer that way.',
        keepingDescription:
          'If your plan allows it, your calorie goals will be higher on weekends and a little lower on the other days. Enjoy your time off!',
        gainingDescription:
          'On weekends, your calorie goals will be higher, so enjoy your time off!',
        cool: 'Cool',
        weekendCalorieGoals: 'Weekend calorie goals',
      },
      review: {
        // Asks for a good review in the app store.
        title: 'Send us some love',
        appRatingBadge: {
          title: 'Overall rating in store',
          description: '100k+ App review',
        },
        subtitle: 'Dovu was made for people like you',
        description: 'Trusted by over 3,000,000+ users',
        // These three are reviews by users.
        textOne:
          'I used to give up on food diaries after three days. Now I take a photo 📸 and my lunch is logged! No scales, no searching. I’m hooked!',
        textTwo:
          'Dovu’s photo logging even copes with my grandma’s stew! I fix an ingredient now and then, and that’s it. My whole family uses it now.',
        textThree:
          'I snap my plate before the first bite—that’s the whole routine! It takes a few seconds. I finally know what I eat.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'How often did you have fiber-rich foods last week?',
        everyDay: 'Every day',
        aFewTimes: 'A few times',
        rarely: 'Rarely',
        hardToRemember: 'Hard to remember',
      },
      energyDipsFrequency: {
        title: 'Do you get energy dips often?',
        daily: 'Daily',
        fewTimesWeek: 'A few times a week',
        rarely: 'Rarely',
        notSure: 'Not sure',
      },
      wakeRested: {
        title: 'Do you wake up feeling rested?',
        almostAlways: 'Almost always',
        often: 'Often',
        sometimes: 'Sometimes',
        rarely: 'Rarely',
        never: 'Never',
      },
      dietAffectsSleep: {
        title: 'Does your diet affect your sleep?',
        yes: 'Yes',
        sometimes: 'Sometimes',
        no: 'No',
        dontKnow: 'I don’t know',
      },
      goalApproach: {
        title: 'How would you like to reach your goal?',
        onMyOwn: 'On my own',
        withPartner: 'With a partner',
        inGroup: 'In a group',
        notSureYet: 'Not sure yet',
      },
      healthData: {
        button: 'Enable sync',
        later: 'Later',
        // Don’t translate “Health Connect”, the name of an app.
        descriptionAndroid:
          'Connect with Health Connect to automatically track your activity, steps, and burned calories — this will help you get accurate data, better control your diet, and reach your goals faster',
      },
      healthConditions: {
        title: 'Do you have any of the following?',
        // Above a list of illnesses. The plan doesn’t consider them, so a doctor should check it.
        description: 'If so, show your plan to your doctor before you begin',
        depression: 'Depression / anxiety',
        highBloodPressure: 'High blood pressure',
        highCholesterol: 'High cholesterol',
        heartDesease: 'Heart disease',
        other: 'Other',
        noneOfTheAbove: 'None of the above',
      },
      diabetes: {
        title: 'Have you been diagnosed with diabetes?',
        type1: 'Type 1',
        type2: 'Type 2',
        preDiabetes: 'Pre-diabetes',
        no: 'No',
      },
      weightLossMedication: {
        title: 'Are you taking weight-loss medication?',
        description: 'Like Ozempic, Wegovy, or similar',
        yes: 'Yes',
        no: 'No',
        consideringIt: 'Considering it',
      },
      eatingDisorder: {
        // Use neutral medical language.
        title: 'Do you have an active diagnosis of an eating disorder?',
        description: 'This includes bulimia, anorexia, or similar',
        yes: 'Yes',
        no: 'No',
      },
      empathy: {
        title: 'Thanks for sharing',
        description:
          'Your body and your goal shape your plan; let your doctor see it, too. Dovu will help you build healthier habits, one meal at a time.',
      },
      camera: {
        note: 'Fit the whole plate in the frame',
      },
      logFirstMeal: {
        title: 'Set your goal in motion!\n<green>Log your first meal!</green>',
        description: 'Take a photo of whatever you eat next. Dovu will do the counting.',
        addFirstMeal: 'Add First Meal',
      },
      magicPhotoWaiting: {
        title: 'One moment, please',
        settingThingsInMotion: 'Setting things in motion',
        adjustingThePlan: 'Adjusting the plan',
        gettingDovuReadyForYou: 'Getting Dovu ready for you',
      },
    },
    mini: {
      intro: {
        title: "You're in!\nNow let's finish your plan",
        description: 'We need a few more details to set up your profile',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Your camera is now a nutrition tracker',
        },
        longTerm: {
          title: 'Forget manual counting.\nJust snap your meal.',
          description:
            'No more weighing, searching, or typing — Dovu logs calories and macros from a single photo',
        },
        unhealthyHealthy: {
          title: '“Unhealthy” doesn’t always mean more calories',
          description:
            "Dovu shows what's actually in your food — so you keep eating what you thought you had to give up",
        },
        weAreHere: {
          // Continues a percentage in the image above, e.g. 80%.
          title: 'of Dovu users are still on track after six months',
          footnote: 'Based on a survey of Dovu users, 2026',
        },
      },
    },
    goalAndFocus: 'Goal & Focus',
    bodyData: 'Body data',
    lifestyle: 'Lifestyle',
    eatingHabits: 'Eating habits',
  },
  gotIt: 'Got it',
  // A diet for which the user sets the shares of nutrients.
  custom: 'Custom',
  barrierDifficulties: {
    question1: {
      title: 'What do you find most challenging about eating healthy?',
      foodCravings: 'Food cravings',
      lateNightSnacking: 'Late-night snacking',
      unhealthyHabits: 'Unhealthy habits',
      test: 'Try it',
    },
    question2: {
      title: 'What makes it hardest for you to stay consistent?',
      busySchedule: 'A busy schedule',
      tooManyRestrictions: 'Too many restrictions',
      lackOfSupport: 'Lack of support',
    },
    question3: {
      title: 'What’s your biggest challenge?',
      lackOfTime: 'Not enough time',
      cravings: 'Cravings',
      stayingConsistent: 'Staying consistent',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Which sweet treats are hardest for you to cut back on?',
      sodaOrSweetDrinks: 'Soda or sugary drinks',
      junkFoodSnacks: 'Unhealthy snacks',
      chocolateAndCandy: 'Chocolate and candy',
    },
    question2: {
      title: 'Which habit sounds most like you?',
      saltySnackCravings: 'Craving salty snacks',
      lateNightSnacking: 'Late-night snacking',
      eatingWhenStressed: 'Eating when I’m stressed',
    },
    question3: {
      title: 'What happens most often for you?',
      tendToOvereat: 'I often eat more than I intend to',
      portionsGetTooBig: 'My portions are often bigger than I need',
      snackTooOften: 'I snack too often',
    },
    question4: {
      title: 'How often do you drink alcohol?',
      alcoholOften: 'Often',
      alcoholSometimes: 'Sometimes',
      alcoholRarelyOrNever: 'Rarely or never',
    },
  },
  eatingOutChallenge: {
    title: "What's the hardest part when you eat out?",
    fewHealthy: 'Few healthy options',
    nothingFine: "Nothing, it's fine",
    notKnowingCalories: 'Not knowing the calories',
    portionsTooBig: 'Portions are too big',
  },
  calorieGuessing: {
    title: "How easy is it for you to guess a meal's calories?",
    haveNoIdea: 'I have no idea',
    easy: 'Easy',
    moreOrLess: 'More or less',
    hard: 'Hard',
  },
  orderingStyle: {
    title: 'When you order food, how do you choose?',
    balance: 'I balance taste and health',
    healthiestOption: 'I pick the healthiest option',
    goForTaste: 'I go for taste',
    dependsOnMood: 'It depends on my mood',
  },
  alcoholRegularity: {
    title: 'How often do you drink alcohol?',
    moreThanOnce: 'More than once a week',
    fewAMonth: 'A few times a month',
    fewAYear: 'A few times a year',
    doNotRemember: "Don't remember last time",
  },
  alcoholAmount: {
    title: 'When you drink, how much is it usually?',
    oneDrink: 'Just one drink',
    twoToThree: 'Two or three',
    more: 'More than that',
    doNotDrink: "I don't drink alcohol",
  },
  alcoholInsight: {
    // Alcohol has calories itself, and makes people eat more.
    title: 'Drinks count twice',
    subtitle:
      'Alcohol adds calories on its own and through the meal around it. Both are easy to miss.',
    note: 'Source: Kwok et al., British Journal of Nutrition (2019)',
  },
};
