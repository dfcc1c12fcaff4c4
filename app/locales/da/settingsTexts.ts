export const settingsTexts = {
  settings: {
    title: 'Indstillinger',
    viewStatistics: 'Se statistik',
    viewAll: 'Se alle',
    healthData: 'Sundhedsdata',
    appSettings: 'App-indstillinger',
    beginAgain: {
      title: 'Start forfra',
      alert: {
        title: 'Starte forfra?',
        description:
          'Dine fremskridt og alt, hvad du har registreret, slettes, og dit kaloriemål beregnes på ny. Er du sikker på, at du vil fortsætte?',
        startFresh: 'Start på ny',
      },
    },
    stopFastingTracker: {
      title: 'Stop faste-tracker',
      alert: {
        title: 'Stoppe faste-tracker?',
        description: 'Din aktive fasteplan stopper. Du kan starte den igen når som helst',
        stopPlan: 'Stop plan',
      },
    },
    burnedCalories: {
      title: 'Forbrændte kalorier',
      description: 'Føj aktivitet til dit daglige mål',
    },
    metricSystem: {
      title: 'Metrisk system',
      switch: {
        turnOff: 'Slå fra for at bruge imperialenheder',
        turnOn: 'Slå til for at bruge metriske enheder',
      },
    },
    language: 'Sprog',
    speech: 'Tale',
    account: 'Konto',
    signIn: 'Log ind',
    profile: 'Profil',
    signOut: 'Log ud',
    wantToSignOut: 'Vil du logge ud?',
    other: 'ANDET',
    rate: 'Bedøm appen',
    support: 'Kontakt support',
    termsConditions: 'Vilkår og betingelser',
    confidentiality: 'Privatlivspolitik',
    supportError: {
      title: 'Din mail-app er ikke sat op',
      openMail: 'Åbn mail',
    },
    calorieGoal: {
      title: 'Kaloriemål',
      description:
        'Hvis du selv ændrer dit kaloriemål, kan det påvirke dit vægttab og dine sundhedsmål.',
      kcalDay: 'kcal/dag',
      save: 'Gem',
      alert: {
        title: 'Målet er for lavt',
        description:
          'Af hensyn til dit helbred skal det daglige mål være mindst 1500 kcal for kvinder og 1800 kcal for mænd. Vælg et højere mål for at fortsætte.',
        gotIt: 'Forstået',
      },
      unsafe: 'Med dit nuværende daglige mål kan du tabe dig mere, end hvad der er godt for dig.',
      raise: 'Hæv til {{value}}',
      keep: 'Behold {{value}}',
    },
    fastingReminders: 'Påmindelser om faste',
    macrosView: {
      title: 'Makrovisning',
      description: 'Tryk på maskotten for at se dine makroer',
    },
  },
  deleteAccount: {
    title: 'Slet konto',
    areYouSure: 'Er du sikker på, at du vil slette din konto?',
    intro: 'Alle dine data i appen slettes med det samme og kan ikke gendannes.',
    deviceTitle: 'Slet alle data på denne enhed?',
    accountStays:
      'Har du en konto, bliver den ikke slettet. Log ind først, hvis du også vil slette den.',
    signedOutTitle: 'Du er blevet logget ud',
    signedOutDescription:
      'Din konto blev ikke slettet, og alt er her stadig. Log ind igen, og slet den så.',
    errorTitle: 'Der opstod en fejl under sletning af din konto.',
    errorOk: 'OK',
    errorSupport: 'Support',
    description: 'Dine fotos og din konto bliver også slettet.',
  },
  catReview: 'Hvad med en anmeldelse? Mjau-mjau...',
  tryNewLook: 'Prøv et nyt look!',
  customizeYourTracking: 'Gør din tracking personlig',
  customizeYourTrackingFirstDescription:
    'Anden har fået nye venner! Sig hej til bæveren, kapybaraen, pandaen, katten og rumvæsenet.',
  customizeYourTrackingDescriptionSecond2:
    'Tryk på "Paw"-knappen, og vælg dit yndlings-look — så tracker vi sammen!',
};
