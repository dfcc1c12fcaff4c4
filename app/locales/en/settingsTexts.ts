/** Settings, calorie goal and account deletion. */
export const settingsTexts = {
  settings: {
    title: 'Settings',
    viewStatistics: 'View Statistics',
    viewAll: 'View All',
    healthData: 'Health Data',
    appSettings: 'App Settings',
    beginAgain: {
      // Deletes all data and restarts the onboarding.
      title: 'Begin Again',
      alert: {
        title: 'Begin Again?',
        // Safety: must be clear that all data is lost. The buttons are Cancel and Start Fresh.
        description:
          'This will delete your progress and all your records, and let you recalculate your calorie goal. Are you sure you want to proceed?',
        startFresh: 'Start Fresh',
      },
    },
    stopFastingTracker: {
      title: 'Stop Fasting Tracker',
      alert: {
        title: 'Stop Fasting Tracker?',
        description: 'This will stop the active fasting plan. You can restart it at any time',
        stopPlan: 'Stop Plan',
      },
    },
    burnedCalories: {
      title: 'Burned Calories',
      // Switch that adds burned calories to the goal.
      description: 'Add activity to your daily goal',
    },
    metricSystem: {
      title: 'Metric system',
      switch: {
        turnOff: 'Turn off to use imperial units',
        turnOn: 'Turn on to use metric units',
      },
    },
    language: 'Language',
    // Language of speech recognition.
    speech: 'Speech',
    account: 'Account',
    signIn: 'Sign In',
    profile: 'Profile',
    signOut: 'Sign Out',
    wantToSignOut: 'Want to Sign Out?',
    other: 'OTHER',
    rate: 'Rate the app',
    support: 'Contact Support',
    termsConditions: 'Terms and Conditions',
    confidentiality: 'Privacy Policy',
    supportError: {
      title: 'Your mail client is not configured',
      openMail: 'Open mail',
    },
    calorieGoal: {
      title: 'Calorie Goal',
      description:
        'When adjusting your calorie goal manually, keep in mind that it may impact your weight loss or overall health goals.',
      kcalDay: 'kcal / day',
      save: 'Save',
      alert: {
        title: 'Goal Too Low',
        // Safety: keep both numbers, and who they apply to.
        description:
          'For health reasons, daily calorie goals must be at least 1500 kcal for women and 1800 kcal for men. Please choose a higher goal to proceed.',
        gotIt: 'Got It',
      },
      unsafe: 'With your current daily goal, you might lose more weight than is good for you.',
      // {{value}} includes the unit, e.g. 2250 kcal.
      raise: 'Raise to {{value}}',
      keep: 'Keep {{value}}',
    },
    fastingReminders: 'Fasting Reminders',
    macrosView: {
      title: 'Macros view',
      description: 'Tap the mascot to see your macro breakdown',
    },
  },
  deleteAccount: {
    title: 'Delete account',
    areYouSure: 'Are you sure you want to delete your account?',
    // Safety: must be clear that the data can’t be restored.
    intro:
      'This will immediately delete all your data in the app without the possibility of recovering it.',
    // Replaces the question above if the user isn’t signed in, since no account can be deleted then.
    deviceTitle: 'Delete all data on this device?',
    // Safety: follows `intro`. Must be clear that the account isn’t deleted.
    accountStays: 'If you have an account, it stays. To delete it too, sign in first.',
    // The session has expired, or the user signed out on another device.
    signedOutTitle: 'You’ve been signed out',
    // Safety: neither the account nor the data on this device was deleted.
    signedOutDescription:
      'Your account wasn’t deleted, and everything is still here. Sign in again, then delete it.',
    errorTitle: 'An error occurred while deleting your account.',
    errorOk: 'OK',
    errorSupport: 'Support',
    // Shown below the question whether to delete all data, if the user is signed in.
    description: 'Your photos and your account are deleted too.',
  },
  // Spoken by a cat.
  catReview: 'How about a review? Meow-meow...',
  tryNewLook: 'Try a new look!',
  customizeYourTracking: 'Customize your tracking',
  customizeYourTrackingFirstDescription:
    'The duck has new friends! Say hi to the beaver, capybara, panda, cat, and alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tap the "Paw" button and pick your favorite look — let’s go!',
};
