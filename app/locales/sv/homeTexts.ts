export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Mål: {{value}}',
      left: 'Kvar',
      overBy: 'Över med',
      eaten: 'Ätet',
    },
    goalTooltip: {
      title: 'Målet är högre idag!',
      more: 'Läs mer',
    },
    loggedFood: 'Loggad mat',
    deleteAlert: {
      title: 'Ta bort måltiden?',
      description: 'Vill du verkligen ta bort den här måltiden? Det går inte att ångra.',
    },
    health: {
      connectToAppleHealth: 'Anslut till Apple Health',
      connectToHealthConnect: 'Anslut till Health Connect',
      connect: 'Anslut',
    },
  },
  dailyLog: {
    looksLike: 'Det ser tomt ut här',
    tapPlus: 'Tryck på + för att lägga till dagens första måltid',
    logged: 'Loggat: {{count}}',
    loggedFoods: 'Loggad mat',
    trackAgain: 'Logga igen',
    hurryUp: 'Logga något gott så är det fixat!',
    timepicker: {
      title: 'Välj tid för måltiden',
      description: 'Så hamnar den på rätt plats i din dag',
    },
  },
  goalModal: {
    title: 'Så beräknar vi ditt dagliga mål',
    subtitle:
      'Ditt dagliga mål är inte hugget i sten – det följer ditt grundbehov, planerade fuskmåltider och hur aktiv du är',
    labelBaseGoal: 'Grundmål',
    labelCheatMeal: 'Fuskmåltid',
    labelBurnedCalories: 'Förbrända kalorier',
    totalLabel: 'Totalt',
    totalValue: '{{value}} kcal',
    gotIt: 'Okej',
  },
  tabs: {
    home: 'Hem',
    fasting: 'Fasta',
    weight: 'Vikt',
    wellness: 'Välmående',
    statistics: 'Statistik',
    profile: 'Profil',
  },
  cheatMeal: 'Fuskmåltid',
  wellness: {
    todayHealth: 'Dagens hälsa',
    sync: {
      title: 'Synka med Apple Health',
      titleAndroid: 'Synka med Health Connect',
      connectAppleHealth:
        'Anslut Apple Health så loggas aktivitet, steg och förbrända kalorier automatiskt – då får du exakta data, bättre koll på kosten och når dina mål snabbare',
      connectHealthConnect:
        'Anslut Health Connect så loggas aktivitet, steg och förbrända kalorier automatiskt – då får du exakta data, bättre koll på kosten och når dina mål snabbare',
      button: 'Tillåt och anslut',
    },
    waterIntake: {
      title: 'Vattenintag',
      water: 'Vatten',
      yourDailyGoal: 'Ditt dagliga mål',
      weSetAnIdealDaily:
        'En bra daglig mängd för de flesta vuxna. Har din läkare satt en gräns är det den som gäller',
      todayTotal: 'Totalt idag: {{value}}',
      selectedDateTotal: '{{date}} totalt: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Lägg till vatten',
        description: 'Välj hur mycket du har druckit',
      },
      waterEntrySaved: 'Vattenintag sparat',
    },
  },
  steps: 'Steg',
  goalSteps: 'Mål: {{value}} steg',
  activity: 'Aktivitet',
  caloriesBurned: 'Förbrända kalorier',
  syncWithAppleHealthTileDescription:
    'Synka med Apple Health så loggas aktivitet, steg och förbrända kalorier automatiskt',
  syncWithHealthConnectTileDescription:
    'Synka med Health Connect så loggas aktivitet, steg och förbrända kalorier automatiskt',
  stepTrackerModal: {
    title: 'Stegspårning',
    dailyGoal: 'Dagligt mål',
    description: 'Ett bra dagligt mål för de flesta vuxna, och färre steg räknas också',
    button: 'Förstått',
  },
  addActivity: {
    title: 'Aktivitetsspårning',
    description: 'Beskriv <bold>vilken träning</bold> det var och <bold>hur länge</bold>',
    inputPlaceholder: 'Exempel: 45 min cykling',
    addActivity: 'Lägg till aktivitet',
    orSelectFromTheList: 'eller välj från listan',
    gptProgress: 'Uppskattar ansträngning och beräknar kalorier…',
    gptErrorTitle: 'Hoppsan! Det gick inte',
    gptErrorDescription:
      'Kanske var beskrivningen otydlig, eller så är internetanslutningen svag eller borta.',
    activitySaved: 'Aktivitet sparad',
  },
  physicalActivityDurationModal: {
    description: 'Välj hur länge du höll på för att logga aktiviteten',
    hrs: 'tim',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktivitetshistorik',
    totalBurnedToday: 'Totalt förbränt idag: {{value}} kcal',
    totalBurnedOnDate: 'Totalt förbränt {{date}}: {{value}} kcal',
    today: 'Idag',
    steps: 'Steg',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Promenad',
    running: 'Löpning',
    cycling: 'Cykling',
    elliptical: 'Crosstrainer',
    traditionalStrengthTraining: 'Styrketräning',
    swimming: 'Simning',
    stairStepper: 'Trappmaskin',
    highIntensityIntervalTraining: 'Högintensiv intervallträning (HIIT)',
    jumpRope: 'Hopprep',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Funktionell styrka',
    mixedCardio: 'Blandad kondition',
    coreTraining: 'Coreträning',
    indoorRowing: 'Roddmaskin',
    hiking: 'Vandring',
    pilates: 'Pilates',
    dance: 'Dans',
  },
  appleHealthPermissionsAlert: {
    title: 'Behörigheter för Apple Health',
    description:
      'Ändra behörigheter för Apple Health här: Inställningar > Appar > Hälsa > Dataåtkomst och enheter > Dovu',
    openSettings: 'Öppna inställningar',
  },
  healthConnectPermissionsAlert: {
    title: 'Behörigheter för Health Connect',
    description:
      'Ändra behörigheter här: Health Connect-appen > Appbehörigheter > Välj app > Tillåt alla',
    openSettings: 'Öppna Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Kräver Health Connect',
    description:
      'Installera Google Health Connect för att synka dina hälsodata. Det är Googles officiella app för säker delning av hälsodata mellan appar.',
  },
  photoWeightExampleModal: {
    title: 'Innan du går vidare',
    description:
      'Ta regelbundet en närbild eller helkroppsbild i spegeln, eller be någon om hjälp, så ser du dina framsteg tydligt.',
    goodExample: 'Exempel på bra bilder',
    gotIt: 'Förstått',
    badExample: 'Exempel på dåliga bilder',
  },
  goalEqual: 'Mål = {{value}}',
  burnedKcal: 'Förbränt: {{kcal}} kcal',
  cheatMealGoal: 'Fuskmåltid! Målet är högre idag!',
  activeCaloriesModal: {
    trackActivity: 'Logga aktivitet',
    title: 'Aktiva kalorier',
    includeTheBurned:
      'Logga din aktivitet och se hur många kalorier du har förbränt. Lägg dem till ditt dagliga kalorimål om du vill ”tanka”.',
    thisAmountWill: 'Det här läggs till ditt dagliga kalorimål',
    toRefuelToday:
      'Du har förbränt {{kcal}} kcal idag. De har lagts till ditt dagliga kalorimål så att du kan tanka',
    addThemToYour:
      'Du har förbränt {{kcal}} kcal idag. Lägg dem till ditt dagliga mål om du vill tanka',
    addBurnedCalories: 'Lägg till förbrända kalorier',
    base: 'Grundmål',
    totalGoal: 'Totalt mål',
    burned: 'Förbränt',
    awesome: 'Grymt',
  },
};
