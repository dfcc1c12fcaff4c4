export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Doel: {{value}}',
      left: 'Oor',
      overBy: 'Te veel',
      eaten: 'Geëet',
    },
    goalTooltip: {
      title: 'Jou doel is vandag hoër!',
      more: 'Leer meer',
    },
    loggedFood: 'Gelogde kos',
    deleteAlert: {
      title: 'Vee maaltyd uit?',
      description:
        'Is jy seker jy wil hierdie maaltyd uitvee? Dit kan nie ongedaan gemaak word nie.',
    },
    health: {
      connectToAppleHealth: 'Koppel aan Apple Health',
      connectToHealthConnect: 'Koppel aan Health Connect',
      connect: 'Koppel',
    },
  },
  dailyLog: {
    looksLike: 'Dit lyk nog leeg hier',
    tapPlus: 'Tik + om vandag se eerste maaltyd by te voeg',
    logged: 'Gelog: {{count}}',
    loggedFoods: 'Gelogde kos',
    trackAgain: 'Log weer',
    hurryUp: 'Log iets lekkers om dit reg te maak!',
    timepicker: {
      title: 'Kies die tyd van jou maaltyd',
      description: 'Sodat dit op die regte plek in jou dag kom',
    },
  },
  goalModal: {
    title: 'Hoe ons jou daaglikse doel bereken',
    subtitle:
      'Jou daaglikse doel staan nie vas nie — dit pas aan by jou basiese behoeftes, beplande afwyk-maaltye en hoe aktief jy is',
    labelBaseGoal: 'Basisdoel',
    labelCheatMeal: 'Afwyk-maaltyd',
    labelBurnedCalories: 'Kalorieë verbrand',
    totalLabel: 'Totaal',
    totalValue: '{{value}} kcal',
    gotIt: 'Reg so',
  },
  tabs: {
    home: 'Tuis',
    fasting: 'Vas',
    weight: 'Gewig',
    wellness: 'Welstand',
    statistics: 'Statistiek',
    profile: 'Profiel',
  },
  cheatMeal: 'Afwyk-maaltyd',
  wellness: {
    todayHealth: 'Vandag se gesondheid',
    sync: {
      title: 'Sinkroniseer met Apple Health',
      titleAndroid: 'Sinkroniseer met Health Connect',
      connectAppleHealth:
        'Koppel Apple Health om jou aktiwiteit, stappe en verbrande kalorieë outomaties te volg — so kry jy akkurate data, beter beheer oor wat jy eet en bereik jy jou doelwitte vinniger',
      connectHealthConnect:
        'Koppel Health Connect om jou aktiwiteit, stappe en verbrande kalorieë outomaties te volg — so kry jy akkurate data, beter beheer oor wat jy eet en bereik jy jou doelwitte vinniger',
      button: 'Laat toe en koppel',
    },
    waterIntake: {
      title: 'Waterinname',
      water: 'Water',
      yourDailyGoal: 'Jou daaglikse doel',
      weSetAnIdealDaily:
        '’n Goeie daaglikse hoeveelheid vir die meeste volwassenes. As jou dokter vir jou ’n perk gestel het, geld dié een',
      todayTotal: 'Vandag totaal: {{value}}',
      selectedDateTotal: '{{date}} Totaal: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Voeg water by',
        description: 'Kies hoeveel jy gedrink het',
      },
      waterEntrySaved: 'Waterinname gestoor',
    },
  },
  steps: 'Stappe',
  goalSteps: 'Doelwit: {{value}} stappe',
  activity: 'Aktiwiteit',
  caloriesBurned: 'Kalorieë verbrand',
  syncWithAppleHealthTileDescription:
    'Sinkroniseer met Apple Health om jou aktiwiteit, stappe en verbrande kalorieë outomaties te volg',
  syncWithHealthConnectTileDescription:
    'Sinkroniseer met Health Connect om jou aktiwiteit, stappe en verbrande kalorieë outomaties te volg',
  stepTrackerModal: {
    title: 'Stappeteller',
    dailyGoal: 'Daaglikse doel',
    description: '’n Goeie daaglikse doel vir die meeste volwassenes, en minder stappe tel ook',
    button: 'Verstaan',
  },
  addActivity: {
    title: 'Aktiwiteitsmonitor',
    description: 'Beskryf die <bold>tipe oefening</bold> en <bold>die duur</bold>',
    inputPlaceholder: 'Voorbeelde: 45 min fietsry',
    addActivity: 'Voeg aktiwiteit by',
    orSelectFromTheList: 'of kies uit die lys',
    gptProgress: 'Skat inspanning, bereken kalorieë...',
    gptErrorTitle: 'Oeps! Dit het nie gewerk nie',
    gptErrorDescription:
      'Dalk was die beskrywing van die aktiwiteit onduidelik, of jou internetverbinding is swak/geen.',
    activitySaved: 'Aktiwiteit gestoor',
  },
  physicalActivityDurationModal: {
    description: 'Kies die duur om hierdie aktiwiteit te log',
    hrs: 'u',
    min: 'min',
  },
  activityHistory: {
    title: 'Aktiwiteitsgeskiedenis',
    totalBurnedToday: 'Totaal verbrand vandag: {{value}} kcal',
    totalBurnedOnDate: 'Totaal verbrand op {{date}}: {{value}} kcal',
    today: 'Vandag',
    steps: 'Stappe',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Stap',
    running: 'Hardloop',
    cycling: 'Fietsry',
    elliptical: 'Elliptiese masjien',
    traditionalStrengthTraining: 'Tradisionele krag-oefening',
    swimming: 'Swem',
    stairStepper: 'Trapklimmer',
    highIntensityIntervalTraining: 'Hoë-intensiteit interval-oefening (HIIT)',
    jumpRope: 'Tousspring',
    yoga: 'Joga',
    functionalStrengthTraining: 'Funksionele krag-oefening',
    mixedCardio: 'Gemengde kardio',
    coreTraining: 'Kern-oefening',
    indoorRowing: 'Binnenshuise roei',
    hiking: 'Staproetes',
    pilates: 'Pilates',
    dance: 'Dans',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health-toestemmings',
    description:
      'Om Apple Health-toestemmings te verander, gaan na Instellings > Apps > Health > Data Access & Devices > Dovu',
    openSettings: 'Maak Instellings oop',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect-toestemmings',
    description:
      'Om toestemmings te verander, gaan na Health Connect-app > App-toestemmings > Kies app > Laat alles toe',
    openSettings: 'Maak Health Connect oop',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect is nodig',
    description:
      'Installeer die Google Health Connect-app om jou gesondheidsdata te sinkroniseer. Dit is Google se amptelike app om gesondheidsdata veilig tussen apps te deel.',
  },
  photoWeightExampleModal: {
    title: 'Voor jy verdergaan',
    description:
      'Neem gereeld ’n foto van naby of van kop tot tone, in die spieël of met iemand se hulp, sodat jy jou vordering goed kan volg.',
    goodExample: 'Goeie voorbeeldfoto’s',
    gotIt: 'Verstaan',
    badExample: 'Slegte voorbeeldfoto’s',
  },
  goalEqual: 'Doel = {{value}}',
  burnedKcal: 'Verbrand: {{kcal}} kcal',
  cheatMealGoal: 'Afwyk-maaltyd! Jou doelwit is vandag hoër!',
  activeCaloriesModal: {
    trackActivity: 'Volg aktiwiteit',
    title: 'Aktiewe kalorieë',
    includeTheBurned:
      'Volg jou aktiwiteit om te sien hoeveel kalorieë jy verbrand het. Voeg die verbrande kalorieë by jou daaglikse limiet as jy wil “herlaai”.',
    thisAmountWill: 'Hierdie hoeveelheid word by jou daaglikse kalorieperk gevoeg.',
    toRefuelToday:
      'Jy het vandag {{kcal}} kcal verbrand. Om jou energie aan te vul, is dié hoeveelheid by jou daaglikse kalorieperk gevoeg.',
    addThemToYour:
      'Jy het vandag {{kcal}} kcal verbrand. Voeg dit by jou daaglikse doelwit om jou energie aan te vul.',
    addBurnedCalories: 'Voeg verbrande kalorieë by',
    base: 'Basis',
    totalGoal: 'Totale doelwit',
    burned: 'Verbrand',
    awesome: 'Lekker',
  },
};
