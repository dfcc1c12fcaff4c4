import { type TextParts } from '../textParts';

export const homeTexts: TextParts['homeTexts'] = {
  main: {
    calorieSummary: {
      goal: 'Cél: {{value}}',
      left: 'Maradt',
      overBy: 'Túllépve',
      eaten: 'Bevitt',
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
    tapPlus: 'Koppints a + jelre, és add hozzá a mai első étkezésed',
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
    wellness: 'Wellness',
  },
  cheatMeal: 'Csaló étkezés',
  wellness: {
    todayHealth: 'A mai egészséged',
    sync: {
      title: 'Szinkronizálás az Apple Health appal',
      titleAndroid: 'Szinkronizálás a Health Connecttel',
      connectAppleHealth:
        'Kapcsold össze az Apple Health appot, és az aktivitásod, a lépéseid meg az elégetett kalóriáid maguktól bekerülnek — így pontos adatokat kapsz, jobban kézben tartod az étrended, és hamarabb eléred a céljaidat',
      connectHealthConnect:
        'Kapcsold össze a Health Connectet, és az aktivitásod, a lépéseid meg az elégetett kalóriáid maguktól bekerülnek — így pontos adatokat kapsz, jobban kézben tartod az étrended, és hamarabb eléred a céljaidat',
    },
    waterIntake: {
      title: 'Vízfogyasztás',
      water: 'Víz',
      yourDailyGoal: 'Napi célod',
      weSetAnIdealDaily:
        'A profilod és a céljaid alapján ideális napi vízmennyiséget állítottunk be',
      todayTotal: 'Ma összesen: {{value}}',
      selectedDateTotal: '{{date}}, összesen: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Víz hozzáadása',
        description: 'Válaszd ki az ital méretét a vízfogyasztás követéséhez',
      },
      waterEntrySaved: 'Víz elmentve',
    },
  },
  steps: 'Lépések',
  goalSteps: 'Cél: {{value}} lépés',
  activity: 'Aktivitás',
  caloriesBurned: 'Elégetett kalóriák',
  syncWithAppleHealthTileDescription:
    'Szinkronizálj az Apple Health appal, és az aktivitásod, a lépéseid meg az elégetett kalóriáid maguktól bekerülnek',
  syncWithHealthConnectTileDescription:
    'Szinkronizálj a Health Connecttel, és az aktivitásod, a lépéseid meg az elégetett kalóriáid maguktól bekerülnek',
  stepTrackerModal: {
    title: 'Lépésszámláló',
    dailyGoal: 'Napi cél',
    description: 'A profilod és a céljaid alapján ideális napi lépéscélt állítottunk be',
    button: 'Értem',
  },
  addActivity: {
    title: 'Aktivitáskövető',
    description: 'Írd le az <bold>edzés típusát</bold> és <bold>az időtartamát</bold>',
    inputPlaceholder: 'Példa: 45 perc kerékpározás',
    addActivity: 'Aktivitás hozzáadása',
    orSelectFromTheList: 'vagy válassz a listából',
    gptProgress: 'Erőfeszítés becslése, kalóriák kiszámítása...',
    gptErrorTitle: 'Hoppá! Nem sikerült a felismerés',
    gptErrorDescription:
      'Lehet, hogy nem volt érthető az aktivitás leírása, vagy gyenge, esetleg nincs internetkapcsolat.',
    activitySaved: 'Aktivitás elmentve',
  },
  physicalActivityDurationModal: {
    description: 'Válaszd ki az időtartamot az aktivitás naplózásához',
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
      'Készíts rendszeresen közeli vagy egész alakos fotót, tükörben vagy valaki segítségével — így jól látod majd a fejlődésed',
    goodExample: 'Jó példák a fotóra',
    gotIt: 'Értem',
  },
};
