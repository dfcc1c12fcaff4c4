export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Cél: {{value}}',
      left: 'Maradt',
      overBy: 'Túllépés',
      eaten: 'Bevitel',
    },
    goalTooltip: {
      title: 'Ma magasabb a célod!',
      more: 'Részletek',
    },
    loggedFood: 'Naplózott ételek',
    deleteAlert: {
      title: 'Törlöd az ételt?',
      description: 'Biztosan törlöd ezt az ételt? Ez nem vonható vissza.',
    },
    health: {
      connectToAppleHealth: 'Csatlakozás az Apple Health apphoz',
      connectToHealthConnect: 'Csatlakozás a Health Connecthez',
      connect: 'Csatlakozás',
    },
  },
  dailyLog: {
    looksLike: 'Itt még üres minden',
    tapPlus: 'Koppints a + jelre, és vedd fel a mai első étkezésed',
    logged: 'Naplózva: {{count}}',
    loggedFoods: 'Naplózott ételek',
    trackAgain: 'Újranaplózás',
    hurryUp: 'Naplózz valami finomat, és máris nem lesz az!',
    timepicker: {
      title: 'Válaszd ki az étkezés idejét',
      description: 'Így a megfelelő helyre kerül a napodban',
    },
  },
  goalModal: {
    title: 'Így számoljuk a napi célodat',
    subtitle:
      'A napi célod nem állandó — az alapszükségletedhez, a tervezett csaló étkezésekhez és az aktivitásodhoz igazodik',
    labelBaseGoal: 'Alapcél',
    labelCheatMeal: 'Csaló étkezés',
    labelBurnedCalories: 'Elégetett kalóriák',
    totalLabel: 'Összesen',
    totalValue: '{{value}} kcal',
    gotIt: 'Értem',
  },
  tabs: {
    home: 'Főoldal',
    fasting: 'Böjt',
    weight: 'Súly',
    wellness: 'Egészség',
    statistics: 'Statisztika',
    profile: 'Profil',
  },
  cheatMeal: 'Csaló étkezés',
  wellness: {
    todayHealth: 'Mai egészségadatok',
    sync: {
      title: 'Szinkronizálás az Apple Health appal',
      titleAndroid: 'Szinkronizálás a Health Connecttel',
      connectAppleHealth:
        'Csatlakoztasd az Apple Health appot, és magától bekerül az aktivitásod, a lépésszámod és az elégetett kalóriád — így pontos adatokat kapsz, könnyebben tartod az étrended, és hamarabb eléred a céljaidat',
      connectHealthConnect:
        'Csatlakoztasd a Health Connectet, és magától bekerül az aktivitásod, a lépésszámod és az elégetett kalóriád — így pontos adatokat kapsz, könnyebben tartod az étrended, és hamarabb eléred a céljaidat',
      button: 'Engedélyezés és csatlakozás',
    },
    waterIntake: {
      title: 'Vízfogyasztás',
      water: 'Víz',
      yourDailyGoal: 'Napi célod',
      weSetAnIdealDaily:
        'A legtöbb felnőttnek megfelelő napi mennyiség. Ha az orvosod korlátot szabott, az számít',
      todayTotal: 'Ma összesen: {{value}}',
      selectedDateTotal: '{{date}}, összesen: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Víz hozzáadása',
        description: 'Válaszd ki, mennyi vizet ittál',
      },
      waterEntrySaved: 'Víz rögzítve',
    },
  },
  steps: 'Lépések',
  goalSteps: 'Cél: {{value}} lépés',
  activity: 'Aktivitás',
  caloriesBurned: 'Elégetett kalóriák',
  syncWithAppleHealthTileDescription:
    'Szinkronizálj az Apple Health appal, és magától bekerül az aktivitásod, a lépésszámod és az elégetett kalóriád',
  syncWithHealthConnectTileDescription:
    'Szinkronizálj a Health Connecttel, és magától bekerül az aktivitásod, a lépésszámod és az elégetett kalóriád',
  stepTrackerModal: {
    title: 'Lépésszámláló',
    dailyGoal: 'Napi cél',
    description: 'A legtöbb felnőttnek jó napi cél, és a kevesebb lépés is számít',
    button: 'Értem',
  },
  addActivity: {
    title: 'Aktivitáskövető',
    description: 'Írd le az <bold>edzés típusát</bold> és <bold>időtartamát</bold>',
    inputPlaceholder: 'Például: 45 perc kerékpározás',
    addActivity: 'Aktivitás hozzáadása',
    orSelectFromTheList: 'vagy válassz a listából',
    gptProgress: 'Terhelés becslése, kalóriák számítása...',
    gptErrorTitle: 'Hoppá! Nem sikerült a felismerés',
    gptErrorDescription:
      'Lehet, hogy nem volt egyértelmű az aktivitás leírása, vagy gond van az internetkapcsolattal.',
    activitySaved: 'Aktivitás elmentve',
  },
  physicalActivityDurationModal: {
    description: 'Válaszd ki, mennyi ideig tartott',
    hrs: 'óra',
    min: 'perc',
  },
  activityHistory: {
    title: 'Korábbi aktivitások',
    totalBurnedToday: 'Ma összesen elégetve: {{value}} kcal',
    totalBurnedOnDate: '{{date}}, összesen elégetve: {{value}} kcal',
    today: 'Ma',
    steps: 'Lépések',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Séta',
    running: 'Futás',
    cycling: 'Kerékpározás',
    elliptical: 'Elliptikus tréner',
    traditionalStrengthTraining: 'Hagyományos erősítő edzés',
    swimming: 'Úszás',
    stairStepper: 'Lépcsőzőgép',
    highIntensityIntervalTraining: 'Magas intenzitású intervallumedzés (HIIT)',
    jumpRope: 'Ugrókötelezés',
    yoga: 'Jóga',
    functionalStrengthTraining: 'Funkcionális erősítő edzés',
    mixedCardio: 'Vegyes kardió',
    coreTraining: 'Törzserősítés',
    indoorRowing: 'Evezőgép',
    hiking: 'Túrázás',
    pilates: 'Pilates',
    dance: 'Tánc',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple Health-engedélyek',
    description:
      'Az Apple Health-engedélyeket itt módosíthatod: Beállítások > Appok > Egészség > Adathozzáférés és eszközök > Dovu',
    openSettings: 'Beállítások megnyitása',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect-engedélyek',
    description:
      'Az engedélyeket itt módosíthatod: Health Connect app > Alkalmazásengedélyek > Alkalmazás kiválasztása > Összes engedélyezése',
    openSettings: 'Health Connect megnyitása',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect szükséges',
    description:
      'Az egészségadatok szinkronizálásához telepítened kell a Google Health Connect appot. Ez a Google hivatalos alkalmazása, amellyel az appok biztonságosan megoszthatják egymással az egészségadatokat.',
  },
  photoWeightExampleModal: {
    title: 'Mielőtt továbblépsz',
    description:
      'Készíts rendszeresen közeli vagy egész alakos fotót, tükörben vagy valaki segítségével — így jól látod majd, hogyan haladsz',
    goodExample: 'Jó fotó',
    gotIt: 'Értem',
    badExample: 'Rossz fotó',
  },
  goalEqual: 'Cél = {{value}}',
  burnedKcal: 'Elégetve: {{kcal}} kcal',
  cheatMealGoal: 'Csaló étkezés! Ma magasabb a célod!',
  activeCaloriesModal: {
    trackActivity: 'Aktivitás követése',
    title: 'Aktív kalóriák',
    includeTheBurned:
      'Kövesd az aktivitásodat, és nézd meg, mennyi kalóriát égettél el. Ha szeretnél „tankolni”, add hozzá a napi keretedhez.',
    thisAmountWill: 'Ennyivel nő a napi kalóriakereted',
    toRefuelToday:
      'Ma {{kcal}} kcal-t égettél el. Hogy tankolhass, hozzáadtuk a napi kalóriakeretedhez',
    addThemToYour: 'Ma {{kcal}} kcal-t égettél el. Add hozzá a napi célodhoz, és tankolj',
    addBurnedCalories: 'Elégetett kalóriák hozzáadása',
    base: 'Alap',
    totalGoal: 'Teljes cél',
    burned: 'Elégetve',
    awesome: 'Szuper',
  },
};
