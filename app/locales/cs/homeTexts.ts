export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Cíl: {{value}}',
      left: 'Zbývá',
      overBy: 'Navíc',
      eaten: 'Snědeno',
    },
    goalTooltip: {
      title: 'Dnes máte vyšší cíl!',
      more: 'Zjistit víc',
    },
    loggedFood: 'Zapsaná jídla',
    deleteAlert: {
      title: 'Smazat jídlo?',
      description: 'Opravdu chcete toto jídlo smazat? Nejde to vzít zpět.',
    },
    health: {
      connectToAppleHealth: 'Připojit k Apple Health',
      connectToHealthConnect: 'Připojit k Health Connect',
      connect: 'Připojit',
    },
  },
  dailyLog: {
    looksLike: 'Zatím tu nic není',
    tapPlus: 'Klepněte na + a přidejte si dnes první jídlo',
    logged: 'Zaznamenáno: {{count}}',
    loggedFoods: 'Zapsaná jídla',
    trackAgain: 'Zapsat znovu',
    hurryUp: 'Zapište něco dobrého a napravte to!',
    timepicker: {
      title: 'Vyberte čas jídla',
      description: 'Aby se ve vašem dni objevilo na správném místě',
    },
  },
  goalModal: {
    title: 'Jak počítáme denní cíl',
    subtitle:
      'Váš denní cíl není pevný — přizpůsobuje se vašim základním potřebám, počtu plánovaných cheat mealů a úrovni aktivity',
    labelBaseGoal: 'Základní cíl',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Spálené kalorie',
    totalLabel: 'Celkem',
    totalValue: '{{value}} kcal',
    gotIt: 'Rozumím',
  },
  tabs: {
    home: 'Domů',
    fasting: 'Půst',
    weight: 'Hmotnost',
    wellness: 'Wellness',
    statistics: 'Statistiky',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Zdraví dnes',
    sync: {
      title: 'Synchronizovat s Apple Health',
      titleAndroid: 'Synchronizovat s Health Connect',
      connectAppleHealth:
        'Připojte Apple Health a automaticky sledujte svou aktivitu, kroky a spálené kalorie — získáte přesné údaje, lepší kontrolu nad stravou a svých cílů dosáhnete rychleji',
      connectHealthConnect:
        'Připojte Health Connect a automaticky sledujte svou aktivitu, kroky a spálené kalorie — získáte přesné údaje, lepší kontrolu nad stravou a svých cílů dosáhnete rychleji',
      button: 'Povolit a připojit',
    },
    waterIntake: {
      title: 'Příjem vody',
      water: 'Voda',
      yourDailyGoal: 'Váš denní cíl',
      weSetAnIdealDaily:
        'Dobré denní množství pro většinu dospělých. Pokud vám lékař určil limit, platí ten jeho',
      todayTotal: 'Dnes celkem: {{value}}',
      selectedDateTotal: '{{date}} celkem: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Přidat vodu',
        description: 'Vyberte vypité množství',
      },
      waterEntrySaved: 'Záznam o vodě uložen',
    },
  },
  steps: 'Kroky',
  goalSteps: 'Cíl: {{value}} kroků',
  activity: 'Aktivita',
  caloriesBurned: 'Spálené kalorie',
  syncWithAppleHealthTileDescription:
    'Synchronizujte s Apple Health a aktivita, kroky i spálené kalorie se budou zapisovat samy',
  syncWithHealthConnectTileDescription:
    'Synchronizujte s Health Connect a aktivita, kroky i spálené kalorie se budou zapisovat samy',
  stepTrackerModal: {
    title: 'Sledování kroků',
    dailyGoal: 'Denní cíl',
    description: 'Dobrý denní cíl pro většinu dospělých, ale i méně kroků se počítá',
    button: 'Rozumím',
  },
  addActivity: {
    title: 'Sledování aktivity',
    description: 'Popište <bold>druh cvičení</bold> a <bold>jeho délku</bold>',
    inputPlaceholder: 'Příklad: 45 min na kole',
    addActivity: 'Přidat aktivitu',
    orSelectFromTheList: 'nebo vyberte ze seznamu',
    gptProgress: 'Odhaduji námahu, počítám kalorie…',
    gptErrorTitle: 'Jejda! Nepovedlo se to',
    gptErrorDescription:
      'Popis aktivity možná nebyl jasný, nebo je internetové připojení slabé či nedostupné.',
    activitySaved: 'Aktivita uložena',
  },
  physicalActivityDurationModal: {
    description: 'Vyberte, jak dlouho aktivita trvala',
    hrs: 'hod',
    min: 'min',
  },
  activityHistory: {
    title: 'Historie aktivity',
    totalBurnedToday: 'Dnes celkem spáleno: {{value}} kcal',
    totalBurnedOnDate: '{{date}} celkem spáleno: {{value}} kcal',
    today: 'Dnes',
    steps: 'Kroky',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Chůze',
    running: 'Běh',
    cycling: 'Jízda na kole',
    elliptical: 'Eliptický trenažér',
    traditionalStrengthTraining: 'Klasický silový trénink',
    swimming: 'Plavání',
    stairStepper: 'Stepper',
    highIntensityIntervalTraining: 'Intenzivní intervaly (HIIT)',
    jumpRope: 'Švihadlo',
    yoga: 'Jóga',
    functionalStrengthTraining: 'Funkční silový trénink',
    mixedCardio: 'Smíšené kardio',
    coreTraining: 'Posilování středu těla',
    indoorRowing: 'Veslování (indoor)',
    hiking: 'Pěší turistika',
    pilates: 'Pilates',
    dance: 'Tanec',
  },
  appleHealthPermissionsAlert: {
    title: 'Oprávnění Apple Health',
    description:
      'Oprávnění Apple Health změníte v Nastavení > Aplikace > Zdraví > Přístup k datům a zařízení > Dovu',
    openSettings: 'Otevřít nastavení',
  },
  healthConnectPermissionsAlert: {
    title: 'Oprávnění Health Connect',
    description:
      'Oprávnění změníte v aplikaci Health Connect > Oprávnění aplikací > Vybrat aplikaci > Povolit vše',
    openSettings: 'Otevřít Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Je potřeba Health Connect',
    description:
      'Pro synchronizaci zdravotních údajů si nainstalujte aplikaci Google Health Connect. Je to oficiální aplikace Googlu pro bezpečné sdílení zdravotních údajů mezi aplikacemi.',
  },
  photoWeightExampleModal: {
    title: 'Než budete pokračovat',
    description:
      'Pokrok nejlíp uvidíte, když si budete pravidelně dělat fotky zblízka nebo celé postavy, v zrcadle nebo s něčí pomocí',
    goodExample: 'Příklady dobrých fotek',
    gotIt: 'Rozumím',
    badExample: 'Příklady špatných fotek',
  },
  goalEqual: 'Cíl = {{value}}',
  burnedKcal: 'Spáleno: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Dnes máte vyšší cíl!',
  activeCaloriesModal: {
    trackActivity: 'Zapsat aktivitu',
    title: 'Aktivní kalorie',
    includeTheBurned:
      'Zapište si aktivitu a uvidíte, kolik kalorií jste spálil/a. Pokud chcete „doplnit energii“, přičtěte je k dennímu limitu.',
    thisAmountWill: 'O tolik se zvýší váš denní limit kalorií',
    toRefuelToday:
      'Dnes spáleno: {{kcal}} kcal. Abyste mohli doplnit energii, přičetli jsme je k vašemu dennímu limitu kalorií',
    addThemToYour: 'Dnes spáleno: {{kcal}} kcal. Přičtěte si je k dennímu cíli a doplňte energii',
    addBurnedCalories: 'Přičíst spálené kalorie',
    base: 'Základ',
    totalGoal: 'Celkový cíl',
    burned: 'Spáleno',
    awesome: 'Skvělé',
  },
};
