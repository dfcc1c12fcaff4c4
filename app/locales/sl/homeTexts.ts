export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Cilj: {{value}}',
      left: 'Na voljo',
      overBy: 'Prekoračeno za',
      eaten: 'Pojedeno',
    },
    goalTooltip: {
      title: 'Danes je cilj višji!',
      more: 'Več o tem',
    },
    loggedFood: 'Zabeleženi obroki',
    deleteAlert: {
      title: 'Izbrišem obrok?',
      description: 'Ali res želite izbrisati ta obrok? Tega ni mogoče razveljaviti.',
    },
    health: {
      connectToAppleHealth: 'Poveži z Apple Health',
      connectToHealthConnect: 'Poveži s Health Connect',
      connect: 'Poveži',
    },
  },
  dailyLog: {
    looksLike: 'Tukaj je še prazno',
    tapPlus: 'Tapnite + in dodajte svoj prvi današnji obrok',
    logged: 'Zabeleženo: {{count}}',
    loggedFoods: 'Zabeležena hrana',
    trackAgain: 'Beleži znova',
    hurryUp: 'Zabeležite nekaj okusnega in to popravite!',
    timepicker: {
      title: 'Izberite čas obroka',
      description: 'Da bo v vašem dnevu na pravem mestu',
    },
  },
  goalModal: {
    title: 'Kako izračunamo dnevni cilj',
    subtitle:
      'Vaš dnevni cilj ni stalen — prilagaja se vašim osnovnim potrebam, načrtovanim »cheat« obrokom in ravni aktivnosti',
    labelBaseGoal: 'Osnovni cilj',
    labelCheatMeal: 'Cheat obrok',
    labelBurnedCalories: 'Porabljene kalorije',
    totalLabel: 'Skupaj',
    totalValue: '{{value}} kcal',
    gotIt: 'Razumem',
  },
  tabs: {
    home: 'Domov',
    fasting: 'Postenje',
    weight: 'Teža',
    wellness: 'Dobro počutje',
    statistics: 'Statistika',
    profile: 'Profil',
  },
  cheatMeal: 'Cheat obrok',
  wellness: {
    todayHealth: 'Zdravje danes',
    sync: {
      title: 'Sinhroniziraj z Apple Health',
      titleAndroid: 'Sinhroniziraj s Health Connect',
      connectAppleHealth:
        'Povežite Apple Health in samodejno spremljajte aktivnost, korake in porabljene kalorije — tako boste imeli točne podatke, boljši nadzor nad prehrano in hitreje dosegli svoje cilje',
      connectHealthConnect:
        'Povežite Health Connect in samodejno spremljajte aktivnost, korake in porabljene kalorije — tako boste imeli točne podatke, boljši nadzor nad prehrano in hitreje dosegli svoje cilje',
      button: 'Dovoli in poveži',
    },
    waterIntake: {
      title: 'Vnos vode',
      water: 'Voda',
      yourDailyGoal: 'Vaš dnevni cilj',
      weSetAnIdealDaily:
        'Dobra dnevna količina za večino odraslih. Če vam je zdravnik določil omejitev, velja ta',
      todayTotal: 'Danes skupaj: {{value}}',
      selectedDateTotal: '{{date}} skupaj: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Dodaj vodo',
        description: 'Izberite, koliko ste popili',
      },
      waterEntrySaved: 'Vnos vode je shranjen',
    },
  },
  steps: 'Koraki',
  goalSteps: 'Cilj: {{value}} korakov',
  activity: 'Aktivnost',
  caloriesBurned: 'Porabljene kalorije',
  syncWithAppleHealthTileDescription:
    'Sinhronizirajte z Apple Health in aktivnost, koraki ter porabljene kalorije se bodo beležili sami',
  syncWithHealthConnectTileDescription:
    'Sinhronizirajte s Health Connect in aktivnost, koraki ter porabljene kalorije se bodo beležili sami',
  stepTrackerModal: {
    title: 'Sledilnik korakov',
    dailyGoal: 'Dnevni cilj',
    description: 'Dober dnevni cilj za večino odraslih, šteje pa tudi manj korakov',
    button: 'Razumem',
  },
  addActivity: {
    title: 'Sledilnik aktivnosti',
    description: 'Opišite <bold>vrsto vadbe</bold> in <bold>trajanje</bold>',
    inputPlaceholder: 'Primer: 45 min kolesarjenja',
    addActivity: 'Dodaj aktivnost',
    orSelectFromTheList: 'ali izberite s seznama',
    gptProgress: 'Ocenjujem napor, izračunavam kalorije ...',
    gptErrorTitle: 'Ojoj! Ni uspelo',
    gptErrorDescription:
      'Morda opis aktivnosti ni bil jasen ali pa je internetna povezava slaba oziroma je ni.',
    activitySaved: 'Aktivnost je shranjena',
  },
  physicalActivityDurationModal: {
    description: 'Izberite, kako dolgo je trajala aktivnost',
    hrs: 'h',
    min: 'min',
  },
  activityHistory: {
    title: 'Zgodovina aktivnosti',
    totalBurnedToday: 'Danes skupaj porabljeno: {{value}} kcal',
    totalBurnedOnDate: '{{date}} skupaj porabljeno: {{value}} kcal',
    today: 'Danes',
    steps: 'Koraki',
    stepsKcal: '{{steps}} korakov • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Hoja',
    running: 'Tek',
    cycling: 'Kolesarjenje',
    elliptical: 'Eliptični trenažer',
    traditionalStrengthTraining: 'Klasična vadba za moč',
    swimming: 'Plavanje',
    stairStepper: 'Steper',
    highIntensityIntervalTraining: 'Intenzivni intervali (HIIT)',
    jumpRope: 'Skakanje s kolebnico',
    yoga: 'Joga',
    functionalStrengthTraining: 'Funkcionalna vadba za moč',
    mixedCardio: 'Mešana kardio vadba',
    coreTraining: 'Vadba za trup',
    indoorRowing: 'Veslanje na trenažerju',
    hiking: 'Pohodništvo',
    pilates: 'Pilates',
    dance: 'Ples',
  },
  appleHealthPermissionsAlert: {
    title: 'Dovoljenja za Apple Health',
    description:
      'Dovoljenja za Apple Health spremenite v Nastavitve > Aplikacije > Zdravje > Dostop do podatkov in naprave > Dovu',
    openSettings: 'Odpri nastavitve',
  },
  healthConnectPermissionsAlert: {
    title: 'Dovoljenja za Health Connect',
    description:
      'Dovoljenja spremenite v aplikaciji Health Connect > Dovoljenja za aplikacije > Izberite aplikacijo > Dovoli vse',
    openSettings: 'Odpri Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Potreben je Health Connect',
    description:
      'Za sinhronizacijo zdravstvenih podatkov namestite aplikacijo Google Health Connect. To je Googlova uradna aplikacija za varno deljenje zdravstvenih podatkov med aplikacijami.',
  },
  photoWeightExampleModal: {
    title: 'Preden nadaljujete',
    description:
      'Napredek boste najbolje videli, če se boste redno fotografirali od blizu ali v celoti, v ogledalu ali s pomočjo druge osebe',
    goodExample: 'Primeri dobrih fotografij',
    gotIt: 'Razumem',
    badExample: 'Primeri slabih fotografij',
  },
  goalEqual: 'Cilj = {{value}}',
  burnedKcal: 'Porabljeno: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Danes je cilj višji!',
  activeCaloriesModal: {
    trackActivity: 'Zabeleži aktivnost',
    title: 'Aktivne kalorije',
    includeTheBurned:
      'Zabeležite aktivnost in poglejte, koliko kalorij ste porabili. Če si želite »napolniti baterije«, jih prištejte k dnevni omejitvi.',
    thisAmountWill: 'Za toliko se bo povečala vaša dnevna omejitev kalorij',
    toRefuelToday:
      'Danes ste porabili {{kcal}} kcal. Da si boste napolnili baterije, smo jih prišteli k vaši dnevni omejitvi kalorij',
    addThemToYour:
      'Danes ste porabili {{kcal}} kcal. Prištejte jih k dnevnemu cilju in si napolnite baterije',
    addBurnedCalories: 'Prištej porabljene kalorije',
    base: 'Osnova',
    totalGoal: 'Skupni cilj',
    burned: 'Porabljeno',
    awesome: 'Odlično',
  },
};
