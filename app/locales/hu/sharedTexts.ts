import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Hozzáadás',
  skip: 'Átugrás',
  later: 'Később',
  height: 'Magasság',
  nutrition: 'Táplálkozás',
  yearsOld: '{{value}} éves',
  goalEqual: 'Cél = {{value}}',
  burnedKcal: 'Elégetve: {{kcal}} kcal',
  cheatMealGoal: 'Csaló étkezés! Ma magasabb a célod!',
  lowHealthScore: 'Alacsony egészségpont',
  mediumHealthScore: 'Közepes egészségpont',
  highHealthScore: 'Magas egészségpont',
  whatsNew: 'Újdonságok',
  updateDetails: 'Részletek frissítése',
  updateDetailsDescription:
    'Pontosítanád az eredményt? Koppints a „Részletek frissítése” gombra, és írd meg nekünk!',
  viewMoreDetails: 'További részletek megtekintése',
  locked: 'Zárolva',
  catReview: 'Mit szólnál egy értékeléshez? Miau-miau…',
  tryNewLook: 'Próbálj ki új külsőt!',
  customizeYourTracking: 'Szabd magadra a követést',
  customizeYourTrackingFirstDescription:
    'A kacsának új barátai vannak! Köszönj a hódnak, a kapibarának, a pandának, a macskának és a földönkívülinek.',
  customizeYourTrackingDescriptionSecond2:
    'Koppints a „Paw” gombra, és válaszd ki a kedvenc külsőd — gyerünk!',
  settings: {
    fastingReminders: 'Böjtemlékeztetők',
    macrosView: {
      title: 'Makrónézet',
      description: 'Koppintson a kabalára, hogy lássa a makrói megoszlását',
    },
  },
  deleteAccount: {
    description: 'A fotóid és a fiókod is törlődnek.',
  },
  onboarding: {
    goalAndFocus: 'Cél és fókusz',
    bodyData: 'Testi adatok',
    lifestyle: 'Életmód',
    eatingHabits: 'Étkezési szokások',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Egyedül',
        withDovuDesc: 'Dovu-val',
      },
      habit: {
        gotIt: 'Értem!',
      },
      clock: {
        gotIt: 'Értem!',
      },
      weekdays: {
        weekendCalorieGoals: 'Hétvégi kalóriacélok',
      },
      camera: {
        note: 'Az egész tányér férjen bele a keretbe',
      },
      logFirstMeal: {
        title: 'Indulj el a célod felé!\n<green>Naplózd az első étkezésed!</green>',
        description: 'Fotózd le, amit legközelebb eszel. A számolást a Dovu elvégzi.',
        addFirstMeal: 'Első étkezés hozzáadása',
      },
      magicPhotoWaiting: {
        title: 'Egy pillanat türelmet',
        settingThingsInMotion: 'Előkészületek indítása',
        adjustingThePlan: 'A terv igazítása',
        gettingDovuReadyForYou: 'Előkészítjük neked a Dovu-t',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Próbáld ki',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'A programod összeállítása',
      customizingHealthPlan: 'Egészségterv személyre szabása',
      applyingBmrFormula: 'BMR-képlet alkalmazása',
      estimatingYourMetabolicAge: 'Anyagcsere-életkor becslése',
      finalizingResults: 'Eredmények véglegesítése',
    },
  },
  errorBanner: {
    title: 'Hoppá! Nem sikerült a felismerés',
    description:
      'Lehet, hogy homályos vagy sötét a fotó, gyenge a kapcsolat, vagy nincs étel a képen.',
    altDescription:
      'Lehet, hogy nehezen olvasható a vonalkód, gyenge a kapcsolat, vagy még nem ismerjük ezt a terméket.',
    retry: 'Próbáld újra',
    close: 'Bezárás',
    support: 'Kapcsolatfelvétel',
  },
  screenError: {
    title: 'Ez a képernyő nem jeleníthető meg',
    description:
      'Amit naplóztál, biztonságban van. Nyisd meg újra a képernyőt, vagy folytasd máshol.',
    reopen: 'Megnyitás újra',
  },
  productCancelAlert: {
    title: 'Kilépsz naplózás nélkül?',
    description: 'Ezt az ételt még nem adtad hozzá a mai naphoz.',
    discard: 'Elvetés',
    keep: 'Megtartás',
  },
  productConfirmAlert: {
    title: 'Ami elfogyott, elfogyott!',
    description: 'Hozzáadod ezt az ételt a mai naplóhoz?',
    yes: 'Igen, naplózom',
    no: 'Most nem',
    dontShowAgain: 'Ne jelenjen meg többé',
  },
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
  cameraTutorial: {
    title: 'Készíts tiszta fotót',
    description:
      'Tartsd a telefont a tányér fölé, keress jó fényt, és az egész étel legyen a keretben',
  },
  describeFood: 'Étel leírása',
  describeFoodDescription: 'Adj meg részleteket, például az adagot, a méretet vagy a hozzávalókat',
  scan: 'Szkennelés',
  dailyLog: {
    logged: 'Naplózva: {{count}}',
    loggedFoods: 'Naplózott ételek',
    trackAgain: 'Újranaplózás',
    hurryUp: 'Naplózz valami finomat, és máris nem lesz az!',
    timepicker: {
      title: 'Válaszd ki az étkezés idejét',
      description: 'Így a megfelelő helyre kerül a napodban',
    },
  },
  fixScreen: {
    buttonText: 'Frissítés',
  },
  nutritionGoalsModal: {
    currentKcal: 'Jelenleg: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statisztika',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Itt jelennek meg a statisztikáid',
    trackYourFirstFood: 'Naplózd az első ételed, és lásd, hogyan haladsz',
  },
  wellness: {
    sync: {
      button: 'Engedélyezés és csatlakozás',
    },
  },
  streak: {
    notifications: {
      title: 'A kihívásod {{dayNumber}}. napja!',
      body: 'Naplózz ma egy étkezést — vár a sorozatod',
    },
  },
  newYearChallenge: {
    day7Badge: '7 napos sorozat jelvénye',
  },
  mealEdit: {
    continue: 'Folytatás',
    done: 'Kész',
  },
  mealPlan: {
    activeTitle: 'Az étrended',
    logMeal: '{{name}} naplózása',
  },
  photoWeightExampleModal: {
    badExample: 'Rossz fotó',
  },
};
