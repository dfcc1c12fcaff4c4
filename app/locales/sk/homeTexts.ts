export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Cieľ: {{value}}',
      left: 'Zostáva',
      overBy: 'Navyše o',
      eaten: 'Zjedené',
    },
    goalTooltip: {
      title: 'Dnes máte vyšší cieľ!',
      more: 'Zistiť viac',
    },
    loggedFood: 'Zaznamenané jedlá',
    deleteAlert: {
      title: 'Odstrániť jedlo?',
      description: 'Naozaj chcete odstrániť toto jedlo? Nedá sa to vrátiť späť.',
    },
    health: {
      connectToAppleHealth: 'Pripojiť k Apple Health',
      connectToHealthConnect: 'Pripojiť k Health Connect',
      connect: 'Pripojiť',
    },
  },
  dailyLog: {
    looksLike: 'Zatiaľ tu nič nie je',
    tapPlus: 'Ťuknite na + a pridajte si dnes prvé jedlo',
    logged: 'Zaznamenané: {{count}}',
    loggedFoods: 'Zaznamenané jedlá',
    trackAgain: 'Zaznamenať znova',
    hurryUp: 'Zaznamenajte niečo chutné a napravte to!',
    timepicker: {
      title: 'Vyberte čas jedla',
      description: 'Aby sa vo vašom dni objavilo na správnom mieste',
    },
  },
  goalModal: {
    title: 'Ako počítame denný cieľ',
    subtitle:
      'Váš denný cieľ nie je pevný — prispôsobuje sa vašim základným potrebám, počtu plánovaných cheat mealov a úrovni aktivity',
    labelBaseGoal: 'Základný cieľ',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Spálené kalórie',
    totalLabel: 'Spolu',
    totalValue: '{{value}} kcal',
    gotIt: 'Rozumiem',
  },
  tabs: {
    home: 'Domov',
    fasting: 'Pôst',
    weight: 'Hmotnosť',
    wellness: 'Wellness',
    statistics: 'Štatistiky',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Zdravie dnes',
    sync: {
      title: 'Synchronizovať s Apple Health',
      titleAndroid: 'Synchronizovať s Health Connect',
      connectAppleHealth:
        'Pripojte Apple Health a automaticky sledujte svoju aktivitu, kroky a spálené kalórie — získate presné údaje, lepšiu kontrolu nad stravou a svoje ciele dosiahnete rýchlejšie.',
      connectHealthConnect:
        'Pripojte Health Connect a automaticky sledujte svoju aktivitu, kroky a spálené kalórie — získate presné údaje, lepšiu kontrolu nad stravou a svoje ciele dosiahnete rýchlejšie.',
      button: 'Povoliť a pripojiť',
    },
    waterIntake: {
      title: 'Príjem vody',
      water: 'Voda',
      yourDailyGoal: 'Váš denný cieľ',
      weSetAnIdealDaily:
        'Dobré denné množstvo pre väčšinu dospelých. Ak vám lekár určil limit, platí ten jeho',
      todayTotal: 'Dnes spolu: {{value}}',
      selectedDateTotal: '{{date}} spolu: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Pridať vodu',
        description: 'Vyberte, koľko ste vypili',
      },
      waterEntrySaved: 'Záznam o vode uložený',
    },
  },
  steps: 'Kroky',
  goalSteps: 'Cieľ: {{value}} krokov',
  activity: 'Aktivita',
  caloriesBurned: 'Spálené kalórie',
  syncWithAppleHealthTileDescription:
    'Synchronizujte s Apple Health a aktivita, kroky aj spálené kalórie sa budú zaznamenávať samy',
  syncWithHealthConnectTileDescription:
    'Synchronizujte s Health Connect a aktivita, kroky aj spálené kalórie sa budú zaznamenávať samy',
  stepTrackerModal: {
    title: 'Sledovanie krokov',
    dailyGoal: 'Denný cieľ',
    description: 'Dobrý denný cieľ pre väčšinu dospelých, no ráta sa aj menej krokov',
    button: 'Rozumiem',
  },
  addActivity: {
    title: 'Sledovanie aktivity',
    description: 'Opíšte <bold>druh cvičenia</bold> a <bold>jeho trvanie</bold>',
    inputPlaceholder: 'Príklad: 45 min na bicykli',
    addActivity: 'Pridať aktivitu',
    orSelectFromTheList: 'alebo vyberte zo zoznamu',
    gptProgress: 'Odhadujeme náročnosť, počítame kalórie...',
    gptErrorTitle: 'Ups! Skenovanie zlyhalo',
    gptErrorDescription:
      'Možno nebol opis aktivity jasný alebo je internetové pripojenie slabé či nedostupné.',
    activitySaved: 'Aktivita uložená',
  },
  physicalActivityDurationModal: {
    description: 'Vyberte, ako dlho aktivita trvala',
    hrs: 'hod',
    min: 'min',
  },
  activityHistory: {
    title: 'História aktivity',
    totalBurnedToday: 'Dnes spolu spálené: {{value}} kcal',
    totalBurnedOnDate: 'Spolu spálené {{date}}: {{value}} kcal',
    today: 'Dnes',
    steps: 'Kroky',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Chôdza',
    running: 'Beh',
    cycling: 'Bicyklovanie',
    elliptical: 'Eliptický trenažér',
    traditionalStrengthTraining: 'Klasický silový tréning',
    swimming: 'Plávanie',
    stairStepper: 'Stair stepper',
    highIntensityIntervalTraining: 'Vysokointenzívny intervalový tréning (HIIT)',
    jumpRope: 'Švihadlo',
    yoga: 'Joga',
    functionalStrengthTraining: 'Funkčný tréning',
    mixedCardio: 'Zmiešané kardio',
    coreTraining: 'Tréning stredu tela',
    indoorRowing: 'Veslársky trenažér',
    hiking: 'Turistika',
    pilates: 'Pilates',
    dance: 'Tanec',
  },
  appleHealthPermissionsAlert: {
    title: 'Povolenia Apple Health',
    description:
      'Povolenia Apple Health zmeníte v Nastavenia > Aplikácie > Zdravie > Prístup k dátam a zariadenia > Dovu',
    openSettings: 'Otvoriť nastavenia',
  },
  healthConnectPermissionsAlert: {
    title: 'Oprávnenia Health Connect',
    description:
      'Oprávnenia zmeníte v aplikácii Health Connect > Oprávnenia aplikácií > Vybrať aplikáciu > Povoliť všetko',
    openSettings: 'Otvoriť Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Vyžaduje sa Health Connect',
    description:
      'Na synchronizáciu zdravotných údajov si nainštalujte aplikáciu Google Health Connect. Je to oficiálna aplikácia od Googlu na bezpečné zdieľanie zdravotných údajov medzi aplikáciami.',
  },
  photoWeightExampleModal: {
    title: 'Skôr než budete pokračovať',
    description:
      'Pokrok najlepšie uvidíte, keď sa budete pravidelne fotiť zblízka alebo celí, v zrkadle alebo s niečou pomocou.',
    goodExample: 'Príklady dobrých fotiek',
    gotIt: 'Rozumiem',
    badExample: 'Príklady zlých fotiek',
  },
  goalEqual: 'Cieľ = {{value}}',
  burnedKcal: 'Spálené: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Dnes máte vyšší cieľ!',
  activeCaloriesModal: {
    trackActivity: 'Pridať aktivitu',
    title: 'Aktívne kalórie',
    includeTheBurned:
      'Zaznamenajte si aktivitu a uvidíte, koľko kalórií ste spálili. Ak si chcete „doplniť energiu“, pripočítajte ich k dennému limitu.',
    thisAmountWill: 'O toľko sa zvýši váš denný limit kalórií',
    toRefuelToday:
      'Dnes ste spálili {{kcal}} kcal. Aby ste si mohli doplniť energiu, pripočítali sme ich k vášmu dennému limitu kalórií',
    addThemToYour:
      'Dnes ste spálili {{kcal}} kcal. Pripočítajte si ich k dennému cieľu a doplňte energiu',
    addBurnedCalories: 'Pripočítať spálené kalórie',
    base: 'Základ',
    totalGoal: 'Celkový cieľ',
    burned: 'Spálené',
    awesome: 'Úžasné',
  },
};
