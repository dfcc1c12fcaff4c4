export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Mål: {{value}}',
      left: 'Tilbage',
      overBy: 'Over med',
      eaten: 'Spist',
    },
    goalTooltip: {
      title: 'Målet er højere i dag!',
      more: 'Læs mere',
    },
    loggedFood: 'Logget mad',
    deleteAlert: {
      title: 'Slet måltid?',
      description: 'Er du sikker på, at du vil slette måltidet? Det kan ikke fortrydes.',
    },
    health: {
      connectToAppleHealth: 'Forbind til Apple Health',
      connectToHealthConnect: 'Forbind til Health Connect',
      connect: 'Forbind',
    },
  },
  dailyLog: {
    looksLike: 'Det ser tomt ud her',
    tapPlus: 'Tryk på + for at tilføje dit første måltid i dag',
    logged: 'Logget: {{count}}',
    loggedFoods: 'Loggede fødevarer',
    trackAgain: 'Track igen',
    hurryUp: 'Log noget lækkert, så er det klaret!',
    timepicker: {
      title: 'Vælg tidspunkt for dit måltid',
      description: 'Så havner måltidet det rigtige sted på dagen',
    },
  },
  goalModal: {
    title: 'Sådan beregner vi dit daglige mål',
    subtitle:
      'Dit daglige mål ligger ikke fast — det følger dit grundbehov, dine planlagte cheat meals og dit aktivitetsniveau',
    labelBaseGoal: 'Basismål',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Forbrændte kalorier',
    totalLabel: 'I alt',
    totalValue: '{{value}} kcal',
    gotIt: 'Forstået',
  },
  tabs: {
    home: 'Hjem',
    fasting: 'Faste',
    weight: 'Vægt',
    wellness: 'Wellness',
    statistics: 'Statistik',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Dagens sundhed',
    sync: {
      title: 'Synkroniser med Apple Health',
      titleAndroid: 'Synkroniser med Health Connect',
      connectAppleHealth:
        'Forbind Apple Health, så aktivitet, skridt og forbrændte kalorier registreres automatisk — det giver dig præcise data, bedre styr på din kost og hurtigere resultater',
      connectHealthConnect:
        'Forbind Health Connect, så aktivitet, skridt og forbrændte kalorier registreres automatisk — det giver dig præcise data, bedre styr på din kost og hurtigere resultater',
      button: 'Tillad og forbind',
    },
    waterIntake: {
      title: 'Vandindtag',
      water: 'Vand',
      yourDailyGoal: 'Dit daglige mål',
      weSetAnIdealDaily:
        'En god daglig mængde for de fleste voksne. Har din læge sat en grænse, er det den, der gælder',
      todayTotal: 'I alt i dag: {{value}}',
      selectedDateTotal: '{{date}} i alt: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Tilføj vand',
        description: 'Vælg, hvor meget du har drukket',
      },
      waterEntrySaved: 'Vandregistrering gemt',
    },
  },
  steps: 'Skridt',
  goalSteps: 'Mål: {{value}} skridt',
  activity: 'Aktivitet',
  caloriesBurned: 'Forbrændte kalorier',
  syncWithAppleHealthTileDescription:
    'Synkroniser med Apple Health, så aktivitet, skridt og forbrændte kalorier registreres automatisk',
  syncWithHealthConnectTileDescription:
    'Synkroniser med Health Connect, så aktivitet, skridt og forbrændte kalorier registreres automatisk',
  stepTrackerModal: {
    title: 'Skridttæller',
    dailyGoal: 'Dagligt mål',
    description: 'Et godt dagligt mål for de fleste voksne, og færre skridt tæller også',
    button: 'Forstået',
  },
  addActivity: {
    title: 'Aktivitetstracker',
    description: 'Beskriv <bold>typen af træning</bold> og <bold>varigheden</bold>',
    inputPlaceholder: 'Eksempler: 45 min cykling',
    addActivity: 'Tilføj aktivitet',
    orSelectFromTheList: 'eller vælg fra listen',
    gptProgress: 'Estimerer indsats og beregner kalorier...',
    gptErrorTitle: 'Øv! Scanningen mislykkedes',
    gptErrorDescription:
      'Måske forstod vi ikke beskrivelsen, eller også er din internetforbindelse svag eller afbrudt.',
    activitySaved: 'Aktivitet gemt',
  },
  physicalActivityDurationModal: {
    description: 'Vælg varighed for at logge aktiviteten',
    hrs: 't',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktivitetshistorik',
    totalBurnedToday: 'Samlet forbrændt i dag: {{value}} kcal',
    totalBurnedOnDate: 'Samlet forbrændt {{date}}: {{value}} kcal',
    today: 'I dag',
    steps: 'Skridt',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Gåtur',
    running: 'Løb',
    cycling: 'Cykling',
    elliptical: 'Crosstrainer',
    traditionalStrengthTraining: 'Styrketræning',
    swimming: 'Svømning',
    stairStepper: 'Trappemaskine',
    highIntensityIntervalTraining: 'Højintens intervaltræning (HIIT)',
    jumpRope: 'Sjippetov',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Funktionel styrketræning',
    mixedCardio: 'Blandet cardio',
    coreTraining: 'Core-træning',
    indoorRowing: 'Roning (indendørs)',
    hiking: 'Vandretur',
    pilates: 'Pilates',
    dance: 'Dans',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health-tilladelser',
    description:
      'For at ændre Apple Health-tilladelser: Indstillinger > Apps > Sundhed > Dataadgang og enheder > Dovu',
    openSettings: 'Åbn Indstillinger',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect-tilladelser',
    description:
      'For at ændre tilladelser: Health Connect-appen > Apptilladelser > Vælg app > Tillad alle',
    openSettings: 'Åbn Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Kræver Health Connect',
    description:
      'Installer Health Connect for at synkronisere dine sundhedsdata. Det er Googles officielle app til sikker deling af sundhedsdata mellem apps.',
  },
  photoWeightExampleModal: {
    title: 'Inden du går videre',
    description:
      'Tag jævnligt et nærbillede eller et helfigursbillede i spejlet, eller få en til at hjælpe — så kan du følge dine fremskridt',
    goodExample: 'Eksempler på gode fotos',
    gotIt: 'Forstået',
    badExample: 'Eksempler på dårlige fotos',
  },
  goalEqual: 'Mål = {{value}}',
  burnedKcal: 'Forbrændt: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Målet er højere i dag!',
  activeCaloriesModal: {
    trackActivity: 'Track aktivitet',
    title: 'Aktive kalorier',
    includeTheBurned:
      'Track din aktivitet, og se, hvor mange kalorier du har forbrændt. Føj dem til din daglige grænse, hvis du vil “tanke op”.',
    thisAmountWill: 'Dette lægges oven i din daglige kaloriegrænse',
    toRefuelToday:
      'Du har forbrændt {{kcal}} kcal i dag. De er lagt oven i din daglige kaloriegrænse, så du kan tanke op',
    addThemToYour: 'Du har forbrændt {{kcal}} kcal i dag. Føj dem til dit daglige mål, og tank op',
    addBurnedCalories: 'Tilføj forbrændte kalorier',
    base: 'Basis',
    totalGoal: 'Samlet mål',
    burned: 'Forbrændt',
    awesome: 'Fedt',
  },
};
