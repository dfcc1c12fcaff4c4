export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Eesmärk: {{value}}',
      left: 'Jäänud',
      overBy: 'Üle',
      eaten: 'Söödud',
    },
    goalTooltip: {
      title: 'Tänane eesmärk on kõrgem!',
      more: 'Loe lähemalt',
    },
    loggedFood: 'Logitud toidud',
    deleteAlert: {
      title: 'Kas kustutada eine?',
      description: 'Kas soovid selle eine kindlasti kustutada? Seda ei saa tagasi võtta.',
    },
    health: {
      connectToAppleHealth: 'Ühenda Apple Healthiga',
      connectToHealthConnect: 'Ühenda Health Connectiga',
      connect: 'Ühenda',
    },
  },
  dailyLog: {
    looksLike: 'Siin on veel tühi',
    tapPlus: 'Lisa tänane esimene eine, puudutades +',
    logged: 'Logitud: {{count}}',
    loggedFoods: 'Logitud toidud',
    trackAgain: 'Logi uuesti',
    hurryUp: 'Logi midagi maitsvat, et see ära parandada!',
    timepicker: {
      title: 'Vali eine aeg',
      description: 'Nii jõuab see päevas õigesse kohta',
    },
  },
  goalModal: {
    title: 'Kuidas me päevaeesmärki arvutame',
    subtitle:
      'Sinu päevaeesmärk ei ole alati sama — see muutub sinu põhivajaduse, plaanitud “cheat meal’ide” ja aktiivsuse järgi',
    labelBaseGoal: 'Põhieesmärk',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Põletatud kalorid',
    totalLabel: 'Kokku',
    totalValue: '{{value}} kcal',
    gotIt: 'Sain aru',
  },
  tabs: {
    home: 'Avaleht',
    fasting: 'Paast',
    weight: 'Kaal',
    wellness: 'Heaolu',
    statistics: 'Statistika',
    profile: 'Profiil',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Sinu tervis täna',
    sync: {
      title: 'Sünkrooni Apple Healthiga',
      titleAndroid: 'Sünkrooni Health Connectiga',
      connectAppleHealth:
        'Ühenda Apple Health, et aktiivsus, sammud ja põletatud kalorid jõuaksid siia automaatselt — nii saad täpsed andmed, hoiad toitumisel paremini silma peal ja jõuad eesmärkideni kiiremini',
      connectHealthConnect:
        'Ühenda Health Connect, et aktiivsus, sammud ja põletatud kalorid jõuaksid siia automaatselt — nii saad täpsed andmed, hoiad toitumisel paremini silma peal ja jõuad eesmärkideni kiiremini',
      button: 'Luba ja ühenda',
    },
    waterIntake: {
      title: 'Joodud vesi',
      water: 'Vesi',
      yourDailyGoal: 'Sinu päevaeesmärk',
      weSetAnIdealDaily:
        'Hea päevane kogus enamikule täiskasvanutele. Kui arst on sulle piiri seadnud, siis kehtib see',
      todayTotal: 'Täna kokku: {{value}}',
      selectedDateTotal: '{{date}} kokku: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Lisa vett',
        description: 'Vali, kui palju sa jõid',
      },
      waterEntrySaved: 'Vesi logitud',
    },
  },
  steps: 'Sammud',
  goalSteps: 'Eesmärk: {{value}} sammu',
  activity: 'Aktiivsus',
  caloriesBurned: 'Põletatud kalorid',
  syncWithAppleHealthTileDescription:
    'Sünkrooni Apple Healthiga, et aktiivsus, sammud ja põletatud kalorid jõuaksid siia automaatselt',
  syncWithHealthConnectTileDescription:
    'Sünkrooni Health Connectiga, et aktiivsus, sammud ja põletatud kalorid jõuaksid siia automaatselt',
  stepTrackerModal: {
    title: 'Sammulugeja',
    dailyGoal: 'Päevaeesmärk',
    description: 'Hea päevaeesmärk enamikule täiskasvanutele, aga loeb ka väiksem sammude arv',
    button: 'Sain aru',
  },
  addActivity: {
    title: 'Aktiivsuse jälgimine',
    description: 'Kirjelda <bold>treeningu liiki</bold> ja <bold>kestust</bold>',
    inputPlaceholder: 'Näiteks: 45 min rattasõitu',
    addActivity: 'Lisa aktiivsus',
    orSelectFromTheList: 'või vali loendist',
    gptProgress: 'Hindame pingutust, arvutame kaloreid…',
    gptErrorTitle: 'Ups! See ei õnnestunud',
    gptErrorDescription:
      'Võib-olla polnud aktiivsuse kirjeldus selge või on internetiühendus nõrk või katkenud.',
    activitySaved: 'Aktiivsus salvestatud',
  },
  physicalActivityDurationModal: {
    description: 'Vali selle aktiivsuse kestus',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktiivsuse ajalugu',
    totalBurnedToday: 'Täna põletatud kokku: {{value}} kcal',
    totalBurnedOnDate: 'Põletatud {{date}}: {{value}} kcal',
    today: 'Täna',
    steps: 'Sammud',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Kõndimine',
    running: 'Jooksmine',
    cycling: 'Rattasõit',
    elliptical: 'Elliptiline trenažöör',
    traditionalStrengthTraining: 'Klassikaline jõutreening',
    swimming: 'Ujumine',
    stairStepper: 'Astmetrenažöör',
    highIntensityIntervalTraining: 'Intervalltreening (HIIT)',
    jumpRope: 'Hüppenöör',
    yoga: 'Jooga',
    functionalStrengthTraining: 'Funktsionaalne jõutreening',
    mixedCardio: 'Segakardio',
    coreTraining: 'Süvalihaste treening',
    indoorRowing: 'Sõudeergomeeter',
    hiking: 'Matkamine',
    pilates: 'Pilates',
    dance: 'Tantsimine',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Healthi õigused',
    description:
      'Apple Healthi õiguste muutmiseks ava Seaded > Rakendused > Tervis > Andmete juurdepääs ja seadmed > Dovu',
    openSettings: 'Ava seaded',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connecti õigused',
    description:
      'Õiguste muutmiseks ava Health Connect > Rakenduste load > vali rakendus > Luba kõik',
    openSettings: 'Ava Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Vaja on Health Connecti',
    description:
      'Terviseandmete sünkroonimiseks pead paigaldama Google Health Connecti rakenduse. See on Google’i ametlik rakendus, mis jagab terviseandmeid rakenduste vahel turvaliselt.',
  },
  photoWeightExampleModal: {
    title: 'Enne jätkamist',
    description:
      'Edusammude jälgimiseks tee endast regulaarselt lähi- või täispikkuses foto peegli ees või kellegi abiga',
    goodExample: 'Head näited',
    gotIt: 'Sain aru',
    badExample: 'Halvad näited',
  },
  goalEqual: 'Eesmärk = {{value}}',
  burnedKcal: 'Põletatud: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Tänane eesmärk on kõrgem!',
  activeCaloriesModal: {
    trackActivity: 'Logi aktiivsus',
    title: 'Aktiivsed kalorid',
    includeTheBurned:
      'Logi oma aktiivsus, et näha, kui palju kaloreid oled põletanud. Soovi korral lisa need päevalimiidile, et “tankida”.',
    thisAmountWill: 'See kogus lisatakse sinu päevasele kalorilimiidile',
    toRefuelToday:
      'Oled täna põletanud {{kcal}} kcal. Et saaksid tankida, lisasime need päevasele kalorilimiidile',
    addThemToYour: 'Oled täna põletanud {{kcal}} kcal. Lisa need päevaeesmärgile ja tangi',
    addBurnedCalories: 'Lisa põletatud kalorid',
    base: 'Põhi',
    totalGoal: 'Kogueesmärk',
    burned: 'Põletatud',
    awesome: 'Vägev',
  },
};
