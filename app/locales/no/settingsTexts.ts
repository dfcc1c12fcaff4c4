export const settingsTexts = {
  settings: {
    title: 'Innstillinger',
    viewStatistics: 'Vis statistikk',
    viewAll: 'Vis alle',
    healthData: 'Helsedata',
    appSettings: 'Appinnstillinger',
    beginAgain: {
      title: 'Start på nytt',
      alert: {
        title: 'Starte på nytt?',
        description:
          'Fremgangen din og alt du har loggført, blir slettet, og du kan beregne kalorimålet på nytt. Er du sikker på at du vil fortsette?',
        startFresh: 'Start på nytt',
      },
    },
    stopFastingTracker: {
      title: 'Stopp fastesporing',
      alert: {
        title: 'Stoppe fastesporing?',
        description: 'Den aktive fasteplanen stopper. Du kan starte den igjen når som helst',
        stopPlan: 'Stopp planen',
      },
    },
    burnedCalories: {
      title: 'Forbrente kalorier',
      description: 'Legg aktivitet til dagsmålet',
    },
    metricSystem: {
      title: 'Metrisk system',
      switch: {
        turnOff: 'Slå av for å bruke imperial-enheter',
        turnOn: 'Slå på for å bruke metriske enheter',
      },
    },
    language: 'Språk',
    speech: 'Tale',
    account: 'Konto',
    signIn: 'Logg inn',
    profile: 'Profil',
    signOut: 'Logg ut',
    wantToSignOut: 'Vil du logge ut?',
    other: 'ANNET',
    rate: 'Vurder appen',
    support: 'Kontakt support',
    termsConditions: 'Vilkår og betingelser',
    confidentiality: 'Personvernerklæring',
    supportError: {
      title: 'E-postappen din er ikke satt opp',
      openMail: 'Åpne e-post',
    },
    calorieGoal: {
      title: 'Kalorimål',
      description:
        'Husk at det kan påvirke vekttapet og helsemålene dine når du endrer kalorimålet selv.',
      kcalDay: 'kcal / dag',
      save: 'Lagre',
      alert: {
        title: 'Målet er for lavt',
        description:
          'Av helsemessige årsaker må dagsmålet være minst 1500 kcal for kvinner og 1800 kcal for menn. Velg et høyere mål for å fortsette.',
        gotIt: 'Skjønner',
      },
      unsafe: 'Med det nåværende dagsmålet kan du gå ned mer i vekt enn det som er bra for deg.',
      raise: 'Øk til {{value}}',
      keep: 'Behold {{value}}',
    },
    fastingReminders: 'Fastepåminnelser',
    macrosView: {
      title: 'Makrovisning',
      description: 'Trykk på maskoten for å se makroene dine',
    },
  },
  deleteAccount: {
    title: 'Slett konto',
    areYouSure: 'Er du sikker på at du vil slette kontoen din?',
    intro: 'Alle dataene dine i appen blir slettet med en gang og kan ikke gjenopprettes.',
    deviceTitle: 'Slette alle data på denne enheten?',
    accountStays:
      'Har du en konto, blir den ikke slettet. Logg inn først hvis du vil slette den også.',
    signedOutTitle: 'Du er blitt logget ut',
    signedOutDescription:
      'Kontoen din ble ikke slettet, og alt er fortsatt her. Logg inn igjen og slett den etterpå.',
    errorTitle: 'Det oppsto en feil da kontoen din skulle slettes.',
    errorOk: 'OK',
    errorSupport: 'Kundestøtte',
    description: 'Bildene dine og kontoen din blir også slettet.',
  },
  catReview: 'Vil du vurdere appen? Mjau-mjau...',
  tryNewLook: 'Prøv et nytt utseende!',
  customizeYourTracking: 'Gjør loggføringen til din egen',
  customizeYourTrackingFirstDescription:
    'Anden har fått nye venner! Si hei til beveren, kapybaraen, pandaen, katten og romvesenet.',
  customizeYourTrackingDescriptionSecond2:
    'Trykk på «Paw»-knappen og velg favorittskinnet ditt – så logger vi sammen!',
};
