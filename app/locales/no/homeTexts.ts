export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Mål: {{value}}',
      left: 'Igjen',
      overBy: 'Over med',
      eaten: 'Spist',
    },
    goalTooltip: {
      title: 'Målet er høyere i dag!',
      more: 'Les mer',
    },
    loggedFood: 'Loggført mat',
    deleteAlert: {
      title: 'Slette måltid?',
      description: 'Er du sikker på at du vil slette dette måltidet? Det kan ikke angres.',
    },
    health: {
      connectToAppleHealth: 'Koble til Apple Health',
      connectToHealthConnect: 'Koble til Health Connect',
      connect: 'Koble til',
    },
  },
  dailyLog: {
    looksLike: 'Det ser tomt ut her',
    tapPlus: 'Trykk på + for å legge til dagens første måltid',
    logged: 'Logget: {{count}}',
    loggedFoods: 'Loggført mat',
    trackAgain: 'Loggfør igjen',
    hurryUp: 'Loggfør noe godt, så er det ordnet!',
    timepicker: {
      title: 'Velg tidspunkt for måltidet',
      description: 'Så havner det på riktig sted i dagen din',
    },
  },
  goalModal: {
    title: 'Slik beregner vi dagsmålet ditt',
    subtitle:
      'Dagsmålet ligger ikke fast – det følger grunnbehovet ditt, planlagte kosemåltider og hvor aktiv du er',
    labelBaseGoal: 'Grunnmål',
    labelCheatMeal: 'Kosemåltid',
    labelBurnedCalories: 'Forbrente kalorier',
    totalLabel: 'Totalt',
    totalValue: '{{value}} kcal',
    gotIt: 'Skjønner',
  },
  tabs: {
    home: 'Hjem',
    fasting: 'Faste',
    weight: 'Vekt',
    wellness: 'Velvære',
    statistics: 'Statistikk',
    profile: 'Profil',
  },
  cheatMeal: 'Kosemåltid',
  wellness: {
    todayHealth: 'Helsen i dag',
    sync: {
      title: 'Synkroniser med Apple Health',
      titleAndroid: 'Synkroniser med Health Connect',
      connectAppleHealth:
        'Koble til Apple Health, så loggføres aktivitet, skritt og forbrente kalorier automatisk – da får du nøyaktige data, bedre kontroll over kostholdet og når målene dine raskere',
      connectHealthConnect:
        'Koble til Health Connect, så loggføres aktivitet, skritt og forbrente kalorier automatisk – da får du nøyaktige data, bedre kontroll over kostholdet og når målene dine raskere',
      button: 'Tillat og koble til',
    },
    waterIntake: {
      title: 'Vanninntak',
      water: 'Vann',
      yourDailyGoal: 'Dagsmålet ditt',
      weSetAnIdealDaily:
        'En god daglig mengde for de fleste voksne. Har legen din satt en grense, er det den som gjelder',
      todayTotal: 'Totalt i dag: {{value}}',
      selectedDateTotal: '{{date}} totalt: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Legg til vann',
        description: 'Velg hvor mye du har drukket',
      },
      waterEntrySaved: 'Vanninntak lagret',
    },
  },
  steps: 'Skritt',
  goalSteps: 'Mål: {{value}} skritt',
  activity: 'Aktivitet',
  caloriesBurned: 'Kalorier forbrent',
  syncWithAppleHealthTileDescription:
    'Synkroniser med Apple Health, så loggføres aktivitet, skritt og forbrente kalorier automatisk',
  syncWithHealthConnectTileDescription:
    'Synkroniser med Health Connect, så loggføres aktivitet, skritt og forbrente kalorier automatisk',
  stepTrackerModal: {
    title: 'Skrittsporer',
    dailyGoal: 'Dagsmål',
    description: 'Et godt dagsmål for de fleste voksne, og færre skritt teller også',
    button: 'Skjønner',
  },
  addActivity: {
    title: 'Aktivitetssporer',
    description: 'Beskriv <bold>hva slags trening</bold> det var, og <bold>hvor lenge</bold>',
    inputPlaceholder: 'Eksempel: 45 min sykling',
    addActivity: 'Legg til aktivitet',
    orSelectFromTheList: 'eller velg fra listen',
    gptProgress: 'Anslår innsatsen og beregner kalorier...',
    gptErrorTitle: 'Uff! Det gikk ikke',
    gptErrorDescription:
      'Kanskje var beskrivelsen uklar, eller så er internettforbindelsen svak eller borte.',
    activitySaved: 'Aktivitet lagret',
  },
  physicalActivityDurationModal: {
    description: 'Velg varighet for å loggføre aktiviteten',
    hrs: 't',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktivitetshistorikk',
    totalBurnedToday: 'Totalt forbrent i dag: {{value}} kcal',
    totalBurnedOnDate: 'Totalt forbrent {{date}}: {{value}} kcal',
    today: 'I dag',
    steps: 'Skritt',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Gåtur',
    running: 'Løping',
    cycling: 'Sykling',
    elliptical: 'Ellipsemaskin',
    traditionalStrengthTraining: 'Styrketrening',
    swimming: 'Svømming',
    stairStepper: 'Trappemaskin',
    highIntensityIntervalTraining: 'Høyintensiv intervalltrening (HIIT)',
    jumpRope: 'Hoppetau',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Funksjonell styrke',
    mixedCardio: 'Variert kondisjon',
    coreTraining: 'Kjernemuskulatur',
    indoorRowing: 'Romaskin',
    hiking: 'Fottur',
    pilates: 'Pilates',
    dance: 'Dans',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health-tillatelser',
    description:
      'For å endre Apple Health-tillatelser: Innstillinger > Apper > Helse > Datatilgang og enheter > Dovu',
    openSettings: 'Åpne innstillinger',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect-tillatelser',
    description:
      'For å endre tillatelser: Health Connect-appen > Apptillatelser > Velg app > Tillat alle',
    openSettings: 'Åpne Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Krever Health Connect',
    description:
      'Installer Google Health Connect for å synkronisere helsedataene dine. Det er Googles offisielle app for trygg deling av helsedata mellom apper.',
  },
  photoWeightExampleModal: {
    title: 'Før du går videre',
    description:
      'Ta jevnlig et nærbilde eller helfigurbilde i speilet, eller få noen til å hjelpe deg, så ser du fremgangen tydelig',
    goodExample: 'Gode eksempler',
    gotIt: 'Skjønner',
    badExample: 'Dårlige eksempler',
  },
  goalEqual: 'Mål = {{value}}',
  burnedKcal: 'Forbrent: {{kcal}} kcal',
  cheatMealGoal: 'Kosemåltid! Målet er høyere i dag!',
  activeCaloriesModal: {
    trackActivity: 'Loggfør aktivitet',
    title: 'Aktive kalorier',
    includeTheBurned:
      'Loggfør aktiviteten din og se hvor mange kalorier du har forbrent. Legg dem til dagsgrensen hvis du vil «fylle på».',
    thisAmountWill: 'Dette legges til den daglige kalorigrensen din',
    toRefuelToday:
      'Du har forbrent {{kcal}} kcal i dag. De er lagt til den daglige kalorigrensen, så du kan fylle på',
    addThemToYour:
      'Du har forbrent {{kcal}} kcal i dag. Legg dem til dagsmålet hvis du vil fylle på',
    addBurnedCalories: 'Legg til forbrente kalorier',
    base: 'Grunnmål',
    totalGoal: 'Totalt mål',
    burned: 'Forbrent',
    awesome: 'Supert',
  },
};
