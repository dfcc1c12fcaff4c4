import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Hinzufügen',
  skip: 'Überspringen',
  later: 'Später',
  height: 'Größe',
  nutrition: 'Ernährung',
  yearsOld: '{{value}} Jahre alt',
  goalEqual: 'Ziel = {{value}}',
  burnedKcal: 'Verbrannt: {{kcal}} kcal',
  cheatMealGoal: 'Cheat-Meal! Ihr Ziel ist heute höher!',
  lowHealthScore: 'Niedriger Health Score',
  mediumHealthScore: 'Mittlerer Health Score',
  highHealthScore: 'Hoher Health Score',
  whatsNew: 'Was gibt’s Neues',
  updateDetails: 'Details aktualisieren',
  updateDetailsDescription:
    'Stimmt etwas nicht ganz? Tippen Sie auf „Details aktualisieren“ und sagen Sie uns Bescheid!',
  viewMoreDetails: 'Mehr Details ansehen',
  locked: 'Gesperrt',
  catReview: 'Wie wäre es mit einer Bewertung? Miau-miau…',
  tryNewLook: 'Probieren Sie einen neuen Look!',
  customizeYourTracking: 'Gestalten Sie Ihr Tracking',
  customizeYourTrackingFirstDescription:
    'Die Ente hat neue Freunde! Sagen Sie Hallo zu Biber, Capybara, Panda, zur Katze und zum Alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tippen Sie auf den „Pfote“-Button und wählen Sie Ihren Lieblings-Look – los geht’s!',
  settings: {
    fastingReminders: 'Fasten-Erinnerungen',
    macrosView: {
      title: 'Makros-Ansicht',
      description: 'Tippen Sie auf das Maskottchen, um Ihre Makros zu sehen',
    },
  },
  deleteAccount: {
    description: 'Auch Ihre Fotos und Ihr Konto werden gelöscht.',
  },
  onboarding: {
    goalAndFocus: 'Ziel & Fokus',
    bodyData: 'Körperdaten',
    lifestyle: 'Lebensstil',
    eatingHabits: 'Essgewohnheiten',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Allein',
        withDovuDesc: 'Mit Dovu',
      },
      habit: {
        gotIt: 'Verstanden!',
      },
      clock: {
        gotIt: 'Verstanden!',
      },
      weekdays: {
        weekendCalorieGoals: 'Kalorienziele fürs Wochenende',
      },
      camera: {
        note: 'Der ganze Teller gehört in den Rahmen',
      },
      logFirstMeal: {
        title: 'Los, Ihr Ziel wartet!\n<green>Tragen Sie Ihre erste Mahlzeit ein!</green>',
        description: 'Fotografieren Sie einfach Ihre nächste Mahlzeit. Das Zählen übernimmt Dovu.',
        addFirstMeal: 'Erste Mahlzeit hinzufügen',
      },
      magicPhotoWaiting: {
        title: 'Einen Moment bitte',
        settingThingsInMotion: 'Gleich geht’s los',
        adjustingThePlan: 'Wir passen den Plan an',
        gettingDovuReadyForYou: 'Wir richten Dovu für Sie ein',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Ausprobieren',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Wir stellen Ihr Programm zusammen',
      customizingHealthPlan: 'Ihr Gesundheitsplan entsteht',
      applyingBmrFormula: 'Ihr Grundumsatz wird berechnet',
      estimatingYourMetabolicAge: 'Ihr Stoffwechselalter wird geschätzt',
      finalizingResults: 'Letzter Feinschliff',
    },
  },
  errorBanner: {
    title: 'Oje! Scan fehlgeschlagen',
    description:
      'Vielleicht ist das Foto unscharf oder zu dunkel, die Verbindung schwach oder kein Essen im Bild.',
    altDescription:
      'Vielleicht ist der Barcode schlecht lesbar, die Verbindung schwach oder das Produkt uns noch neu.',
    retry: 'Erneut versuchen',
    close: 'Schließen',
    support: 'Support kontaktieren',
  },
  screenError: {
    title: 'Diese Seite lässt sich nicht anzeigen',
    description:
      'Ihre Einträge sind sicher. Öffnen Sie die Seite erneut oder machen Sie woanders weiter.',
    reopen: 'Erneut öffnen',
  },
  productCancelAlert: {
    title: 'Schließen, ohne einzutragen?',
    description: 'Dieses Essen ist noch nicht für heute eingetragen.',
    discard: 'Verwerfen',
    keep: 'Behalten',
  },
  productConfirmAlert: {
    title: 'Gegessen ist gegessen!',
    description: 'Dieses Essen für heute eintragen?',
    yes: 'Ja, eintragen',
    no: 'Jetzt nicht',
    dontShowAgain: 'Nicht mehr anzeigen',
  },
  activeCaloriesModal: {
    trackActivity: 'Aktivität tracken',
    title: 'Aktive Kalorien',
    includeTheBurned:
      'Tracken Sie Ihre Aktivität und sehen Sie, wie viele Kalorien Sie verbrannt haben. Zum „Auftanken“ können Sie Ihr Tageslimit damit erhöhen.',
    thisAmountWill: 'Um diesen Wert steigt Ihr Tageslimit',
    toRefuelToday:
      'Sie haben heute {{kcal}} kcal verbrannt. Damit Sie auftanken können, haben wir Ihr Tageslimit entsprechend erhöht',
    addThemToYour:
      'Sie haben heute {{kcal}} kcal verbrannt. Erhöhen Sie damit Ihr Tagesziel und tanken Sie auf',
    addBurnedCalories: 'Verbrannte Kalorien einrechnen',
    base: 'Basis',
    totalGoal: 'Gesamtziel',
    burned: 'Verbrannt',
    awesome: 'Super',
  },
  cameraTutorial: {
    title: 'Machen Sie ein scharfes Foto',
    description:
      'Halten Sie das Telefon über den Teller, sorgen Sie für gutes Licht und achten Sie darauf, dass alles im Bild ist',
  },
  describeFood: 'Essen beschreiben',
  describeFoodDescription: 'Nennen Sie Details wie Portion, Größe oder Zutaten',
  scan: 'Scannen',
  dailyLog: {
    logged: 'Eingetragen: {{count}}',
    loggedFoods: 'Eingetragenes Essen',
    trackAgain: 'Erneut tracken',
    hurryUp: 'Tragen Sie etwas Leckeres ein, dann ändert sich das!',
    timepicker: {
      title: 'Wann haben Sie gegessen?',
      description: 'So landet die Mahlzeit an der richtigen Stelle im Tag',
    },
  },
  fixScreen: {
    buttonText: 'Aktualisieren',
  },
  nutritionGoalsModal: {
    currentKcal: 'Aktuell: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistiken',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Hier erscheinen Ihre Statistiken',
    trackYourFirstFood: 'Tracken Sie Ihre erste Mahlzeit, um Ihren Fortschritt zu sehen',
  },
  wellness: {
    sync: {
      button: 'Erlauben und verbinden',
    },
  },
  streak: {
    notifications: {
      title: 'Tag {{dayNumber}} Ihrer Challenge!',
      body: 'Tragen Sie heute eine Mahlzeit ein – Ihre Serie wartet',
    },
  },
  newYearChallenge: {
    day7Badge: 'Badge für 7 Tage in Serie',
  },
  mealEdit: {
    continue: 'Weiter',
    done: 'Fertig',
  },
  mealPlan: {
    activeTitle: 'Ihr Essensplan',
    logMeal: '{{name}} eintragen',
  },
  photoWeightExampleModal: {
    badExample: 'So lieber nicht',
  },
};
