export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Ziel: {{value}}',
      left: 'Übrig',
      overBy: 'Über dem Ziel',
      eaten: 'Gegessen',
    },
    goalTooltip: {
      title: 'Ihr Ziel ist heute höher!',
      more: 'Mehr erfahren',
    },
    loggedFood: 'Mahlzeiten',
    deleteAlert: {
      title: 'Mahlzeit löschen?',
      description:
        'Möchten Sie diese Mahlzeit wirklich löschen? Das lässt sich nicht rückgängig machen.',
    },
    health: {
      connectToAppleHealth: 'Mit Apple Health verbinden',
      connectToHealthConnect: 'Mit Health Connect verbinden',
      connect: 'Verbinden',
    },
  },
  dailyLog: {
    looksLike: 'Hier ist noch nichts',
    tapPlus: 'Tippen Sie auf +, um Ihre erste Mahlzeit für heute einzutragen',
    logged: 'Eingetragen: {{count}}',
    loggedFoods: 'Eingetragenes Essen',
    trackAgain: 'Erneut tracken',
    hurryUp: 'Tragen Sie etwas Leckeres ein, dann ändert sich das!',
    timepicker: {
      title: 'Wann haben Sie gegessen?',
      description: 'So landet die Mahlzeit an der richtigen Stelle im Tag',
    },
  },
  goalModal: {
    title: 'So berechnen wir Ihr Tagesziel',
    subtitle:
      'Ihr Tagesziel ist nicht starr – es richtet sich nach Ihrem Grundbedarf, geplanten Cheat-Meals und Ihrer Aktivität',
    labelBaseGoal: 'Basisziel',
    labelCheatMeal: 'Cheat-Meal',
    labelBurnedCalories: 'Verbrannte Kalorien',
    totalLabel: 'Gesamt',
    totalValue: '{{value}} kcal',
    gotIt: 'Verstanden',
  },
  tabs: {
    home: 'Start',
    fasting: 'Fasten',
    weight: 'Gewicht',
    wellness: 'Wellness',
    statistics: 'Statistiken',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat-Meal',
  wellness: {
    todayHealth: 'Gesundheit heute',
    sync: {
      title: 'Mit Apple Health synchronisieren',
      titleAndroid: 'Mit Health Connect synchronisieren',
      connectAppleHealth:
        'Verbinden Sie Apple Health, um Aktivität, Schritte und verbrannte Kalorien automatisch zu erfassen – so erhalten Sie genaue Daten, behalten Ihre Ernährung besser im Griff und erreichen Ihre Ziele schneller',
      connectHealthConnect:
        'Verbinden Sie Health Connect, um Aktivität, Schritte und verbrannte Kalorien automatisch zu erfassen – so erhalten Sie genaue Daten, behalten Ihre Ernährung besser im Griff und erreichen Ihre Ziele schneller',
      button: 'Erlauben und verbinden',
    },
    waterIntake: {
      title: 'Wasser',
      water: 'Wasser',
      yourDailyGoal: 'Ihr Tagesziel',
      weSetAnIdealDaily:
        'Eine gute Tagesmenge für die meisten Erwachsenen. Hat Ihr Arzt Ihnen eine Grenze gesetzt, gilt diese',
      todayTotal: 'Heute insgesamt: {{value}}',
      selectedDateTotal: 'Am {{date}} insgesamt: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Wasser hinzufügen',
        description: 'Wählen Sie, wie viel Sie getrunken haben',
      },
      waterEntrySaved: 'Wasser eingetragen',
    },
  },
  steps: 'Schritte',
  goalSteps: 'Ziel: {{value}} Schritte',
  activity: 'Aktivität',
  caloriesBurned: 'Verbrannte Kalorien',
  syncWithAppleHealthTileDescription:
    'Mit Apple Health synchronisieren und Aktivität, Schritte und verbrannte Kalorien automatisch erfassen',
  syncWithHealthConnectTileDescription:
    'Mit Health Connect synchronisieren und Aktivität, Schritte und verbrannte Kalorien automatisch erfassen',
  stepTrackerModal: {
    title: 'Schrittzähler',
    dailyGoal: 'Tagesziel',
    description:
      'Ein gutes Tagesziel für die meisten Erwachsenen, und auch weniger Schritte zählen',
    button: 'Verstanden',
  },
  addActivity: {
    title: 'Aktivitäts-Tracker',
    description: 'Beschreiben Sie <bold>Art</bold> und <bold>Dauer</bold> des Trainings',
    inputPlaceholder: 'Beispiel: 45 Min. Radfahren',
    addActivity: 'Aktivität hinzufügen',
    orSelectFromTheList: 'oder aus der Liste wählen',
    gptProgress: 'Wir schätzen den Aufwand und berechnen die Kalorien…',
    gptErrorTitle: 'Oje! Das hat nicht geklappt',
    gptErrorDescription:
      'Vielleicht war die Beschreibung nicht eindeutig, oder die Internetverbindung ist schwach oder unterbrochen.',
    activitySaved: 'Aktivität gespeichert',
  },
  physicalActivityDurationModal: {
    description: 'Wählen Sie die Dauer dieser Aktivität',
    hrs: 'Std',
    min: 'Min',
  },
  activityHistory: {
    title: 'Aktivitätsverlauf',
    totalBurnedToday: 'Heute verbrannt: {{value}} kcal',
    totalBurnedOnDate: 'Am {{date}} verbrannt: {{value}} kcal',
    today: 'Heute',
    steps: 'Schritte',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Gehen',
    running: 'Laufen',
    cycling: 'Radfahren',
    elliptical: 'Crosstrainer',
    traditionalStrengthTraining: 'Klassisches Krafttraining',
    swimming: 'Schwimmen',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Hochintensives Intervalltraining (HIIT)',
    jumpRope: 'Seilspringen',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Funktionelles Krafttraining',
    mixedCardio: 'Gemischtes Cardio',
    coreTraining: 'Rumpftraining',
    indoorRowing: 'Rudergerät',
    hiking: 'Wandern',
    pilates: 'Pilates',
    dance: 'Tanzen',
  },
  appleHealthPermissionsAlert: {
    title: 'Berechtigungen für Apple Health',
    description:
      'Apple-Health-Berechtigungen ändern Sie unter Einstellungen > Apps > Health > Datenzugriff & Geräte > Dovu',
    openSettings: 'Einstellungen öffnen',
  },
  healthConnectPermissionsAlert: {
    title: 'Berechtigungen für Health Connect',
    description:
      'Berechtigungen ändern Sie unter Health Connect > App-Berechtigungen > App auswählen > Alle zulassen',
    openSettings: 'Health Connect öffnen',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect erforderlich',
    description:
      'Um Ihre Gesundheitsdaten zu synchronisieren, installieren Sie bitte Health Connect – die offizielle Google-App für den sicheren Austausch von Gesundheitsdaten.',
  },
  photoWeightExampleModal: {
    title: 'Bevor es weitergeht',
    description:
      'Machen Sie regelmäßig eine Nah- oder Ganzkörperaufnahme, vor dem Spiegel oder mit etwas Hilfe – so sehen Sie Ihren Fortschritt am besten',
    goodExample: 'So ist es gut',
    gotIt: 'Verstanden',
    badExample: 'So lieber nicht',
  },
  goalEqual: 'Ziel = {{value}}',
  burnedKcal: 'Verbrannt: {{kcal}} kcal',
  cheatMealGoal: 'Cheat-Meal! Ihr Ziel ist heute höher!',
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
};
