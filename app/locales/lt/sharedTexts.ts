import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Pridėti',
  skip: 'Praleisti',
  later: 'Vėliau',
  height: 'Ūgis',
  nutrition: 'Mityba',
  yearsOld: '{{value}} m.',
  goalEqual: 'Tikslas = {{value}}',
  burnedKcal: 'Sudeginta: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Šiandien tikslas didesnis!',
  lowHealthScore: 'Žemas sveikumo įvertis',
  mediumHealthScore: 'Vidutinis sveikumo įvertis',
  highHealthScore: 'Aukštas sveikumo įvertis',
  whatsNew: 'Kas naujo',
  updateDetails: 'Atnaujinti duomenis',
  updateDetailsDescription:
    'Norite patikslinti rezultatą? Bakstelėkite „Atnaujinti duomenis“ ir parašykite mums!',
  viewMoreDetails: 'Žiūrėti daugiau informacijos',
  locked: 'Užrakinta',
  catReview: 'Gal parašytumėte atsiliepimą? Miau-miau...',
  tryNewLook: 'Išbandykite naują išvaizdą!',
  customizeYourTracking: 'Pritaikykite sekimą sau',
  customizeYourTrackingFirstDescription:
    'Antytė turi naujų draugų! Pasisveikinkite su bebru, kapibara, panda, katinu ir ateiviu.',
  customizeYourTrackingDescriptionSecond2:
    'Bakstelėkite mygtuką „Letenėlė“ ir išsirinkite mėgstamą išvaizdą — pirmyn!',
  settings: {
    fastingReminders: 'Pasninko priminimai',
    macrosView: {
      title: 'Makroelementų rodinys',
      description: 'Bakstelėkite talismaną, kad matytumėte makroelementus',
    },
  },
  deleteAccount: {
    description: 'Taip pat bus ištrintos jūsų nuotraukos ir paskyra.',
  },
  onboarding: {
    goalAndFocus: 'Tikslas ir kryptis',
    bodyData: 'Kūno duomenys',
    lifestyle: 'Gyvenimo būdas',
    eatingHabits: 'Mitybos įpročiai',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Savarankiškai',
        withDovuDesc: 'Su Dovu',
      },
      habit: {
        gotIt: 'Supratau!',
      },
      clock: {
        gotIt: 'Supratau!',
      },
      weekdays: {
        weekendCalorieGoals: 'Savaitgalio kalorijų tikslai',
      },
      camera: {
        note: 'Sutalpinkite į kadrą visą lėkštę',
      },
      logFirstMeal: {
        title: 'Pajudėkite tikslo link!\n<green>Užregistruokite pirmą valgį!</green>',
        description: 'Nufotografuokite, ką valgysite toliau. Dovu viską suskaičiuos.',
        addFirstMeal: 'Pridėti pirmą valgį',
      },
      magicPhotoWaiting: {
        title: 'Minutėlę',
        settingThingsInMotion: 'Viską paleidžiame',
        adjustingThePlan: 'Koreguojame planą',
        gettingDovuReadyForYou: 'Paruošiame Dovu jums',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Išbandyti',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Pritaikome jūsų programą',
      customizingHealthPlan: 'Pritaikome sveikatos planą',
      applyingBmrFormula: 'Taikome BMR formulę',
      estimatingYourMetabolicAge: 'Vertiname metabolinį amžių',
      finalizingResults: 'Užbaigiame rezultatus',
    },
  },
  errorBanner: {
    title: 'Oi! Nuskaityti nepavyko',
    description: 'Nuotrauka gali būti neryški ar tamsi, ryšys silpnas arba joje nėra maisto.',
    altDescription:
      'Brūkšninis kodas gali būti neįskaitomas, ryšys silpnas arba produkto dar nepažįstame.',
    retry: 'Bandyti dar kartą',
    close: 'Uždaryti',
    support: 'Susisiekti su palaikymu',
  },
  screenError: {
    title: 'Šio ekrano parodyti nepavyksta',
    description: 'Jūsų įrašai saugūs. Atidarykite ekraną dar kartą arba tęskite kitur.',
    reopen: 'Atidaryti dar kartą',
  },
  productCancelAlert: {
    title: 'Išeiti neužregistravus?',
    description: 'Šis valgis dar nepridėtas prie jūsų dienos.',
    discard: 'Atmesti',
    keep: 'Pasilikti',
  },
  productConfirmAlert: {
    title: 'Kas suvalgyta, tas suvalgyta!',
    description: 'Pridėti šį valgį prie šiandienos?',
    yes: 'Taip, registruoti',
    no: 'Ne dabar',
    dontShowAgain: 'Daugiau nerodyti',
  },
  activeCaloriesModal: {
    trackActivity: 'Registruoti aktyvumą',
    title: 'Aktyvumo kalorijos',
    includeTheBurned:
      'Registruokite aktyvumą ir matykite, kiek kalorijų sudeginote. Pridėkite jas prie dienos ribos, jei norite „pasipildyti kuro“.',
    thisAmountWill: 'Šis kiekis bus pridėtas prie jūsų dienos kalorijų ribos',
    toRefuelToday:
      'Šiandien sudeginote {{kcal}} kcal. Kad atgautumėte jėgas, pridėjome jas prie dienos kalorijų ribos',
    addThemToYour:
      'Šiandien sudeginote {{kcal}} kcal. Pridėkite jas prie dienos tikslo ir atgaukite jėgas',
    addBurnedCalories: 'Pridėti sudegintas kalorijas',
    base: 'Bazinis',
    totalGoal: 'Bendras tikslas',
    burned: 'Sudeginta',
    awesome: 'Puiku',
  },
  cameraTutorial: {
    title: 'Padarykite aiškią nuotrauką',
    description:
      'Laikykite telefoną virš lėkštės, raskite gerą šviesą ir sutalpinkite į kadrą visą maistą',
  },
  describeFood: 'Aprašyti maistą',
  describeFoodDescription: 'Nurodykite porciją, dydį ar ingredientus',
  scan: 'Skenuoti',
  dailyLog: {
    logged: 'Užregistruota: {{count}}',
    loggedFoods: 'Užregistruoti valgiai',
    trackAgain: 'Registruoti dar kartą',
    hurryUp: 'Užregistruokite ką nors skanaus!',
    timepicker: {
      title: 'Pasirinkite valgio laiką',
      description: 'Taip jis atsidurs tinkamoje dienos vietoje',
    },
  },
  fixScreen: {
    buttonText: 'Atnaujinti',
  },
  nutritionGoalsModal: {
    currentKcal: 'Dabar: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistika',
    profile: 'Profilis',
  },
  statistics: {
    yourStatsWillShow: 'Čia matysite savo statistiką',
    trackYourFirstFood: 'Užregistruokite pirmą valgį, kad matytumėte pažangą',
  },
  wellness: {
    sync: {
      button: 'Leisti ir susieti',
    },
  },
  streak: {
    notifications: {
      title: 'Jūsų iššūkio diena: {{dayNumber}}!',
      body: 'Užregistruokite šiandien valgį — serija laukia',
    },
  },
  newYearChallenge: {
    day7Badge: '7 dienų serijos ženkliukas',
  },
  mealEdit: {
    continue: 'Tęsti',
    done: 'Atlikta',
  },
  mealPlan: {
    activeTitle: 'Jūsų mitybos planas',
    logMeal: 'Registruoti: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Blogų nuotraukų pavyzdžiai',
  },
};
