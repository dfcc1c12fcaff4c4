import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Dodaj',
  skip: 'Preskoči',
  later: 'Kasneje',
  height: 'Višina',
  nutrition: 'Prehrana',
  yearsOld: '{{value}} let',
  goalEqual: 'Cilj = {{value}}',
  burnedKcal: 'Porabljeno: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Danes je cilj višji!',
  lowHealthScore: 'Nizka zdravstvena ocena',
  mediumHealthScore: 'Srednja zdravstvena ocena',
  highHealthScore: 'Visoka zdravstvena ocena',
  whatsNew: 'Kaj je novega',
  updateDetails: 'Posodobi podrobnosti',
  updateDetailsDescription:
    'Želite natančnejši rezultat? Tapnite »Posodobi podrobnosti« in nam povejte več!',
  viewMoreDetails: 'Poglej več podrobnosti',
  locked: 'Zaklenjeno',
  catReview: 'Bi ocenili aplikacijo? Mijav-mijav...',
  tryNewLook: 'Preizkusite nov videz!',
  customizeYourTracking: 'Prilagodite si spremljanje',
  customizeYourTrackingFirstDescription:
    'Račka ima nove prijatelje! Pozdravite bobra, kapibaro, pando, mačko in vesoljčka.',
  customizeYourTrackingDescriptionSecond2:
    'Tapnite gumb »Tačka« in izberite svoj najljubši videz — gremo!',
  settings: {
    fastingReminders: 'Opomniki za postenje',
    macrosView: {
      title: 'Prikaz makrohranil',
      description: 'Tapnite maskoto in oglejte si razčlenitev makrohranil',
    },
  },
  deleteAccount: {
    description: 'Izbrisani bodo tudi vaše fotografije in vaš račun.',
  },
  onboarding: {
    goalAndFocus: 'Cilj in osredotočenost',
    bodyData: 'Telesni podatki',
    lifestyle: 'Življenjski slog',
    eatingHabits: 'Prehranske navade',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Brez pomoči',
        withDovuDesc: 'Z Dovu',
      },
      habit: {
        gotIt: 'Razumem!',
      },
      clock: {
        gotIt: 'Razumem!',
      },
      weekdays: {
        weekendCalorieGoals: 'Cilji kalorij za konec tedna',
      },
      camera: {
        note: 'V kadru naj bo cel krožnik',
      },
      logFirstMeal: {
        title: 'Začnite pot do svojega cilja!\n<green>Zabeležite prvi obrok!</green>',
        description: 'Fotografirajte naslednji obrok. Za štetje bo poskrbel Dovu.',
        addFirstMeal: 'Dodaj prvi obrok',
      },
      magicPhotoWaiting: {
        title: 'Trenutek, prosimo',
        settingThingsInMotion: 'Začenjamo',
        adjustingThePlan: 'Prilagajamo načrt',
        gettingDovuReadyForYou: 'Pripravljamo Dovu za vas',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Poskusi',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Prilagajamo vaš program',
      customizingHealthPlan: 'Sestavljamo vaš načrt za zdravje',
      applyingBmrFormula: 'Uporabljamo formulo BMR',
      estimatingYourMetabolicAge: 'Ocenjujemo vašo presnovno starost',
      finalizingResults: 'Zaključujemo rezultate',
    },
  },
  errorBanner: {
    title: 'Ojoj! Skeniranje ni uspelo',
    description:
      'Fotografija je morda zamegljena ali pretemna, povezava slaba ali pa na sliki ni hrane.',
    altDescription:
      'Črtna koda je morda težko berljiva, povezava slaba ali pa izdelka še ne poznamo.',
    retry: 'Poskusi znova',
    close: 'Zapri',
    support: 'Piši podpori',
  },
  screenError: {
    title: 'Tega zaslona ni mogoče prikazati',
    description: 'Vaši zapisi so varni. Odprite zaslon znova ali nadaljujte drugje.',
    reopen: 'Odpri znova',
  },
  productCancelAlert: {
    title: 'Želite zapreti brez beleženja?',
    description: 'Ta hrana še ni dodana k vašemu dnevu.',
    discard: 'Zavrzi',
    keep: 'Obdrži',
  },
  productConfirmAlert: {
    title: 'Kar je pojedeno, je pojedeno!',
    description: 'Dodam to hrano k današnjim zapisom?',
    yes: 'Da, zabeleži',
    no: 'Počakaj, ne!',
    dontShowAgain: 'Ne prikaži več',
  },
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
  cameraTutorial: {
    title: 'Naredite jasno fotografijo',
    description:
      'Držite telefon nad krožnikom, poiščite dobro svetlobo in poskrbite, da bo v kadru vsa hrana',
  },
  describeFood: 'Opiši hrano',
  describeFoodDescription: 'Navedite porcijo, velikost ali sestavine',
  scan: 'Skeniraj',
  dailyLog: {
    logged: 'Zabeleženo: {{count}}',
    loggedFoods: 'Zabeležena hrana',
    trackAgain: 'Beleži znova',
    hurryUp: 'Zabeležite nekaj okusnega in to popravite!',
    timepicker: {
      title: 'Izberite čas obroka',
      description: 'Da bo v vašem dnevu na pravem mestu',
    },
  },
  fixScreen: {
    buttonText: 'Posodobi',
  },
  nutritionGoalsModal: {
    currentKcal: 'Trenutno: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistika',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Tukaj bo vaša statistika',
    trackYourFirstFood: 'Zabeležite prvi obrok in spremljajte svoj napredek',
  },
  wellness: {
    sync: {
      button: 'Dovoli in poveži',
    },
  },
  streak: {
    notifications: {
      title: '{{dayNumber}}. dan vašega izziva!',
      body: 'Zabeležite danes obrok — vaš niz čaka',
    },
  },
  newYearChallenge: {
    day7Badge: 'Značka za 7‑dnevni niz',
  },
  mealEdit: {
    continue: 'Nadaljuj',
    done: 'Končano',
  },
  mealPlan: {
    activeTitle: 'Vaš jedilnik',
    logMeal: 'Zabeleži: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Primeri slabih fotografij',
  },
};
