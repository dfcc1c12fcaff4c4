export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Doel: {{value}}',
      left: 'Over',
      overBy: 'Overschreden met',
      eaten: 'Gegeten',
    },
    goalTooltip: {
      title: 'Uw doel is vandaag hoger!',
      more: 'Meer informatie',
    },
    loggedFood: 'Gelogde voeding',
    deleteAlert: {
      title: 'Maaltijd verwijderen?',
      description:
        'Weet u zeker dat u deze maaltijd wilt verwijderen? Dit kan niet ongedaan worden gemaakt.',
    },
    health: {
      connectToAppleHealth: 'Verbinden met Apple Health',
      connectToHealthConnect: 'Verbinden met Health Connect',
      connect: 'Verbinden',
    },
  },
  dailyLog: {
    looksLike: 'Het is hier nog leeg',
    tapPlus: 'Tik op + om vandaag je eerste maaltijd toe te voegen',
    logged: 'Gelogd: {{count}}',
    loggedFoods: 'Gelogde maaltijden',
    trackAgain: 'Opnieuw loggen',
    hurryUp: 'Log iets lekkers, dan is het hier niet meer leeg!',
    timepicker: {
      title: 'Kies de tijd van uw maaltijd',
      description: 'Dan komt de maaltijd op de juiste plek in uw dag',
    },
  },
  goalModal: {
    title: 'Zo berekenen we uw dagdoel',
    subtitle:
      'Uw dagdoel staat niet vast — het past zich aan uw basisbehoefte, geplande cheatmaaltijden en activiteit aan',
    labelBaseGoal: 'Basisdoel',
    labelCheatMeal: 'Cheatmaaltijd',
    labelBurnedCalories: 'Verbrande calorieën',
    totalLabel: 'Totaal',
    totalValue: '{{value}} kcal',
    gotIt: 'Begrepen',
  },
  tabs: {
    home: 'Start',
    fasting: 'Vasten',
    weight: 'Gewicht',
    wellness: 'Welzijn',
    statistics: 'Statistieken',
    profile: 'Profiel',
  },
  cheatMeal: 'Cheatmaaltijd',
  wellness: {
    todayHealth: 'Uw gezondheid vandaag',
    sync: {
      title: 'Synchroniseren met Apple Health',
      titleAndroid: 'Synchroniseren met Health Connect',
      connectAppleHealth:
        'Verbind Apple Health om uw activiteit, stappen en verbrande calorieën automatisch bij te houden — zo krijgt u nauwkeurige gegevens, meer grip op uw voeding en bereikt u uw doelen sneller',
      connectHealthConnect:
        'Verbind Health Connect om uw activiteit, stappen en verbrande calorieën automatisch bij te houden — zo krijgt u nauwkeurige gegevens, meer grip op uw voeding en bereikt u uw doelen sneller',
      button: 'Toestaan en verbinden',
    },
    waterIntake: {
      title: 'Waterinname',
      water: 'Water',
      yourDailyGoal: 'Uw dagdoel',
      weSetAnIdealDaily:
        'Een goede hoeveelheid per dag voor de meeste volwassenen. Heeft uw arts een grens gesteld, dan geldt die',
      todayTotal: 'Vandaag totaal: {{value}}',
      selectedDateTotal: '{{date}} totaal: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Water toevoegen',
        description: 'Kies hoeveel u heeft gedronken',
      },
      waterEntrySaved: 'Water opgeslagen',
    },
  },
  steps: 'Stappen',
  goalSteps: 'Doel: {{value}} stappen',
  activity: 'Activiteit',
  caloriesBurned: 'Verbrande calorieën',
  syncWithAppleHealthTileDescription:
    'Synchroniseer met Apple Health om uw activiteit, stappen en verbrande calorieën automatisch bij te houden',
  syncWithHealthConnectTileDescription:
    'Synchroniseer met Health Connect om uw activiteit, stappen en verbrande calorieën automatisch bij te houden',
  stepTrackerModal: {
    title: 'Stappentracker',
    dailyGoal: 'Dagdoel',
    description: 'Een goed dagdoel voor de meeste volwassenen, en minder stappen tellen ook mee',
    button: 'Begrepen',
  },
  addActivity: {
    title: 'Activiteitstracker',
    description: 'Beschrijf het <bold>soort training</bold> en <bold>de duur</bold>',
    inputPlaceholder: 'Bijv.: 45 min fietsen',
    addActivity: 'Activiteit toevoegen',
    orSelectFromTheList: 'of kies uit de lijst',
    gptProgress: 'Inspanning schatten, calorieën berekenen...',
    gptErrorTitle: 'Oeps! Scannen mislukt',
    gptErrorDescription:
      'Misschien was de beschrijving van de activiteit niet duidelijk, of is uw internetverbinding zwak of weggevallen.',
    activitySaved: 'Activiteit opgeslagen',
  },
  physicalActivityDurationModal: {
    description: 'Kies de duur om deze activiteit te loggen',
    hrs: 'uur',
    min: 'min',
  },
  activityHistory: {
    title: 'Activiteitengeschiedenis',
    totalBurnedToday: 'Totaal verbrand vandaag: {{value}} kcal',
    totalBurnedOnDate: 'Totaal verbrand op {{date}}: {{value}} kcal',
    today: 'Vandaag',
    steps: 'Stappen',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Wandelen',
    running: 'Hardlopen',
    cycling: 'Fietsen',
    elliptical: 'Crosstrainer',
    traditionalStrengthTraining: 'Krachttraining (traditioneel)',
    swimming: 'Zwemmen',
    stairStepper: 'Traploper',
    highIntensityIntervalTraining: 'High-Intensity Interval Training (HIIT)',
    jumpRope: 'Touwtjespringen',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Functionele krachttraining',
    mixedCardio: 'Gemengde cardio',
    coreTraining: 'Core training',
    indoorRowing: 'Indoor roeien',
    hiking: 'Hiken',
    pilates: 'Pilates',
    dance: 'Dansen',
  },
  appleHealthPermissionsAlert: {
    title: 'Machtigingen voor Apple Health',
    description:
      'Wijzig de machtigingen voor Apple Health via Instellingen > Apps > Gezondheid > Gegevenstoegang en apparaten > Dovu',
    openSettings: 'Instellingen openen',
  },
  healthConnectPermissionsAlert: {
    title: 'Machtigingen voor Health Connect',
    description:
      'Wijzig de machtigingen via de Health Connect-app > App-machtigingen > Selecteer de app > Alles toestaan',
    openSettings: 'Health Connect openen',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect nodig',
    description:
      'Installeer de app Google Health Connect om uw gezondheidsgegevens te synchroniseren. Met deze officiële app van Google wisselen apps veilig gezondheidsgegevens uit.',
  },
  photoWeightExampleModal: {
    title: 'Voordat u verdergaat',
    description:
      'Maak regelmatig een foto van dichtbij of van top tot teen, in de spiegel of met hulp van iemand anders. Zo volgt u uw voortgang het best',
    goodExample: 'Goede voorbeeldfoto’s',
    gotIt: 'Begrepen',
    badExample: 'Slechte voorbeeldfoto’s',
  },
  goalEqual: 'Doel = {{value}}',
  burnedKcal: 'Verbrand: {{kcal}} kcal',
  cheatMealGoal: 'Cheatmaaltijd! Uw doel is vandaag hoger!',
  activeCaloriesModal: {
    trackActivity: 'Activiteit loggen',
    title: 'Actieve calorieën',
    includeTheBurned:
      'Log uw activiteit om te zien hoeveel calorieën u heeft verbrand. Tel ze op bij uw daglimiet als u wilt “bijtanken”.',
    thisAmountWill: 'Dit aantal komt bij uw dagelijkse calorielimiet',
    toRefuelToday:
      'U heeft vandaag {{kcal}} kcal verbrand. Om bij te tanken zijn ze bij uw dagelijkse calorielimiet opgeteld',
    addThemToYour:
      'U heeft vandaag {{kcal}} kcal verbrand. Tel ze op bij uw dagdoel om bij te tanken',
    addBurnedCalories: 'Verbrande calorieën toevoegen',
    base: 'Basis',
    totalGoal: 'Totaal doel',
    burned: 'Verbrand',
    awesome: 'Geweldig',
  },
};
