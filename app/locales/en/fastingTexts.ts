/** Fasting timer, fasting plans and their introduction. */
export const fastingTexts = {
  fasting: {
    title: 'Fasting',
    // Hours of fasting and eating, e.g. 16:8.
    plan: 'Plan {{value}}',
    yourFasts: 'Your Fasts',
    hereWillBeYourFastingHistory: 'Here will be your fasting history',
    startFast: 'Start fast',
    endFast: 'End fast',
    // Followed by a countdown on the next line.
    youFastEndsIn: 'Your fast ends in',
    extraFastingTime: 'Extra fasting time',
    // Followed by a running timer on the next line.
    youFastedFor: "You've fasted for",
    // Followed by a countdown on the next line.
    untilNextFasting: 'Until next fasting',
    // Followed by a running timer, or after a week by the date, e.g. 3 Dec, 12:00.
    sinceLastFasting: 'Since last fasting',
    timeToFast: 'Time to fast',
    // These four end with a time: 12:00 today, Tue 12:00 within a week, later 3 Dec, 12:00. The hours
    // are whole numbers, e.g. 16.
    fastingUntil: '{{fastingHours}}h fast, until {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}h fast, ended: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}h eating, until {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}h eating, ended: {{eatingUntil}}',
    // Any number of hours, including 1. “~” means “about”.
    beforeYourBodySwitchesToFatBurning: '~{{hours}}h before your body switches to fat burning',
    yourBodySwitchesToFatBurning: 'Your body switches to fat burning',
    // How long the body has been burning fat.
    fatBurningHours: '~{{hours}}h is fat burning',
    enjoyYourMealsAndStart: "Enjoy your meals and start fast when you're ready",
    startFastWhenYouReady: "Start fast when you're ready",
    // At the end of a progress bar: it’s time to eat. About 8 letters.
    nowEat: '🍎 Eat!',
    // At the end of a progress bar: it’s time to fast. About 8 letters.
    nowFast: '🔥 Fast!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Enable notifications</bold> to reach your fasting goals',
    fastingPlans: 'Fasting Plans',
    modals: {
      intro: {
        title: 'Evening is the best time to start fasting',
        gotIt: 'Got it',
        description:
          'Skip one main meal and let the night do most of the work. You’ll sleep through the longest part of your fast.',
      },
      fastingStartTime: {
        title: 'Fasting starts at the end of your last meal',
        // Time of day, e.g. 18:30.
        todayAt: 'Today at {{at}}',
        anotherTime: 'Another time',
      },
      lastEating: {
        // The user answers with a time.
        title: 'When was your last bite?',
        description: 'This will be the start time of your upcoming fasting',
      },
      fastingEnd: {
        title: 'When did your fast end?',
        description: 'This will be the start time of eating window',
        recordFast: 'Record fast',
      },
      fastingLessGoal: {
        description: "You haven't reached your goal yet. Are you sure you want to end your fast?",
      },
      fastingLess9: {
        description:
          "If the interval between meals is less than 9 hours, it's not considered as fasting and won't appear in your history.",
        // Button that deletes the fast. The alternative is to continue it.
        cancelThisFast: 'Cancel this fast',
      },
      longFasting: {
        title: 'Very long fasting period',
        // Safety: keep the second sentence.
        description:
          'Have you really been fasting for the past {{hours}} hours? Fasts this long need a doctor’s care.',
        // Confirms that the fast was that long.
        yes: 'Yes',
      },
    },
    endThisFast: 'End this fast?',
    continueFast: 'Continue fast',
    changeEndTime: 'Change end time',
    totalFastingTime: 'Total Fasting Time',
    // Keep the two spaces between hours and minutes.
    hrsMin: '<mono>{{hrs}}</mono> hrs  <mono>{{min}}</mono> min',
    // `hours` is the text `hrs` below or empty, e.g. Last 3 hrs 20 min.
    fatBurnDuration: 'Last ~{{hours}}<mono>{{minutes}}</mono> min you 🔥 fat burn',
    // Part of the text above. Keep the spaces at the end.
    hrs: '<mono>{{hours}}</mono> hrs  ',
    goalNotReached: "You haven't reached your intermittent fasting goal",
    great: 'Great!',
    alert: {
      title: 'Are you sure you want to track food?',
      // Shown below the question whether to log food during a fast. The buttons are Yes and No.
      description: 'You are currently in your fasting window for intermittent fasting',
    },
    notifications: {
      fasting: {
        completeTitle: 'The fasting period is over💯',
        // A joke: the user may eat now.
        completeDescription: 'Access to food is unlocked',
      },
      eating: {
        completeTitle: 'Fasting time🔥',
        completeDescription: 'Start fasting to achieve the desired results',
      },
    },
    onboarding: {
      title: 'Intermittent Fasting',
      pages: {
        about: {
          title: 'Fasting is all about when you eat, not what you eat',
          // In an illustration, above “Sleep Time”: sleep is part of the fast. About 9 letters.
          include: 'Include',
          sleepTime: 'Sleep Time',
          fastingPeriod: 'Fasting period',
          avoidConsuming: 'Avoid consuming calories',
          eatingPeriod: 'Eating period',
          enjoyMeals: 'Enjoy meals',
          // Experts recommend this way of eating.
          supportedBy: 'Supported by <bold>16,473</bold> experts',
          description:
            'Intermittent fasting is a structured eating pattern that cycles between periods of fasting and eating',
          weOffer: 'What you’ll find here is based on science and fitted to you',
        },
        stages: {
          title: 'Fasting period stages',
          description: 'During fasting, the body transitions through various stages',
          '11ofFasting': '11–12 h of fasting',
          transition: 'Transition into Fasting Mode',
          '12ofFasting': '12+ h of fasting',
          deepFasting: 'Deep Fasting & Ketosis',
          whenTheBody:
            'Once your body has used up the glucose from your last meal, it turns to its fat reserves',
          // The body turns fat into ketone bodies and uses them for energy.
          theBodyEnters:
            'Your body slowly begins to turn fat into ketone bodies and use them as energy. Full ketosis often takes more than a day.',
          // Safety: keep each group of people.
          rememberThat:
            'These phases may start earlier or later for you. Don’t fast under 18, in pregnancy, while breastfeeding or after an eating disorder; with diabetes or medicines, ask your doctor first.',
        },
        plans: {
          title: 'Choose your fasting plan',
          descriptionTwo: 'Your fasting, your rules. Choose what works best for you',
          recommended: 'Recommended',
          sixteenEight:
            'The most popular and balanced fasting plan. 16 hours fasting, 8 hours eating. Easy rhythm that helps you ease into fasting stress-free',
          fourteenTen: 'Ease your way into fasting for 14 hours, eating within a 10-hour window',
          twentyFour: '20 hours of fasting. 1-2 meals per day within a 4-hour window',
          twentyTwoTwo: '22 hours of fasting. One meal a day with a 2-hour eating period',
        },
        schedule: {
          title: 'Your fasting schedule',
          fasting: 'Fasting',
          eating: 'Eating',
          eatingWindowStart: 'Eating window start',
          // Explains why the app needs the time of the first meal: it shows which meal to skip.
          mostOften:
            'Most people skip breakfast or dinner, or eat just once or twice a day, depending on the plan. To find out which meal to skip, start by choosing the time of your first one.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Ease your way into fasting for 14 hours, eating within a 10-hour window',
    },
    sixteenEight: {
      description: 'Our most popular tracker! 16 hours fasting, 8 hours eating',
    },
    twentyFour: {
      description: '20 hours of fasting. 1-2 meals per day within a 4-hour window',
    },
    twentyTwoTwo: {
      description: '22 hours of fasting. One meal a day with a 2-hour eating period',
    },
    sixOne: {
      description: 'One fasting day per week. No more than 500 calories on a fasting day',
    },
    fiveTwo: {
      description:
        'Two fasting days per week. Two days’ break between fasts. Don’t forget to drink water',
    },
  },
};
