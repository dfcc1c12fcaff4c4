import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Lisa',
  skip: 'Jäta vahele',
  later: 'Hiljem',
  height: 'Pikkus',
  nutrition: 'Toitumine',
  yearsOld: '{{value}} aastat vana',
  goalEqual: 'Eesmärk = {{value}}',
  burnedKcal: 'Põletatud: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Tänane eesmärk on kõrgem!',
  lowHealthScore: 'Madal terviseskoor',
  mediumHealthScore: 'Keskmine terviseskoor',
  highHealthScore: 'Kõrge terviseskoor',
  whatsNew: 'Mis on uut',
  updateDetails: 'Uuenda üksikasju',
  updateDetailsDescription:
    'Tahad tulemust täpsustada? Puuduta “Uuenda üksikasju” ja anna meile teada!',
  viewMoreDetails: 'Vaata üksikasju',
  locked: 'Lukus',
  catReview: 'Tahad rakendust hinnata? Mjäu-mjäu…',
  tryNewLook: 'Proovi uut välimust!',
  customizeYourTracking: 'Kujunda jälgimine enda moodi',
  customizeYourTrackingFirstDescription:
    'Pardil on uued sõbrad! Ütle tere koprale, kapibaarale, pandale, kassile ja tulnukale.',
  customizeYourTrackingDescriptionSecond2: 'Puuduta nuppu “Käpp” ja vali oma lemmikvälimus — läks!',
  settings: {
    fastingReminders: 'Paastu meeldetuletused',
    macrosView: {
      title: 'Makrode vaade',
      description: 'Puuduta tegelast, et näha oma makrode jaotust',
    },
  },
  deleteAccount: {
    description: 'Kustutatakse ka sinu fotod ja konto.',
  },
  onboarding: {
    goalAndFocus: 'Eesmärk ja fookus',
    bodyData: 'Keha andmed',
    lifestyle: 'Elustiil',
    eatingHabits: 'Toitumisharjumused',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Üksinda',
        withDovuDesc: 'Dovuga',
      },
      habit: {
        gotIt: 'Sain aru!',
      },
      clock: {
        gotIt: 'Sain aru!',
      },
      weekdays: {
        weekendCalorieGoals: 'Nädalavahetuse kalorieesmärgid',
      },
      camera: {
        note: 'Mahuta terve taldrik kaadrisse',
      },
      logFirstMeal: {
        title: 'Pane oma eesmärk liikuma!\n<green>Logi oma esimene eine!</green>',
        description: 'Tee foto sellest, mida järgmisena sööd. Dovu teeb arvutused.',
        addFirstMeal: 'Lisa esimene eine',
      },
      magicPhotoWaiting: {
        title: 'Üks hetk, palun',
        settingThingsInMotion: 'Paneme asjad liikuma',
        adjustingThePlan: 'Kohandame plaani',
        gettingDovuReadyForYou: 'Paneme Dovu sinu jaoks valmis',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Proovi',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Koostame sinu programmi',
      customizingHealthPlan: 'Kohandame terviseplaani',
      applyingBmrFormula: 'Rakendame BMR-valemit',
      estimatingYourMetabolicAge: 'Hindame sinu ainevahetuslikku vanust',
      finalizingResults: 'Viimistleme tulemusi',
    },
  },
  errorBanner: {
    title: 'Ups! Skannimine ebaõnnestus',
    description: 'Foto võib olla udune või tume, ühendus nõrk või pole pildil toitu.',
    altDescription: 'Vöötkood võib olla raskesti loetav, ühendus nõrk või toode meile uus.',
    retry: 'Proovi uuesti',
    close: 'Sulge',
    support: 'Võta ühendust toega',
  },
  screenError: {
    title: 'Seda kuva ei saa näidata',
    description: 'Kõik logitu on alles. Ava kuva uuesti või jätka mujal.',
    reopen: 'Ava uuesti',
  },
  productCancelAlert: {
    title: 'Kas lahkuda logimata?',
    description: 'See toit pole veel sinu päeva lisatud.',
    discard: 'Lahku',
    keep: 'Jää siia',
  },
  productConfirmAlert: {
    title: 'Mis söödud, see söödud!',
    description: 'Kas lisame selle toidu tänasesse päevikusse?',
    yes: 'Jah, logi see',
    no: 'Mitte praegu',
    dontShowAgain: 'Ära rohkem näita',
  },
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
  cameraTutorial: {
    title: 'Tee selge foto',
    description:
      'Hoia telefoni taldriku kohal, leia hea valgus ja jälgi, et kogu toit jääks kaadrisse',
  },
  describeFood: 'Kirjelda toitu',
  describeFoodDescription: 'Lisa üksikasju, näiteks portsjon, suurus või koostisosad',
  scan: 'Skanni',
  dailyLog: {
    logged: 'Logitud: {{count}}',
    loggedFoods: 'Logitud toidud',
    trackAgain: 'Logi uuesti',
    hurryUp: 'Logi midagi maitsvat, et see ära parandada!',
    timepicker: {
      title: 'Vali eine aeg',
      description: 'Nii jõuab see päevas õigesse kohta',
    },
  },
  fixScreen: {
    buttonText: 'Uuenda',
  },
  nutritionGoalsModal: {
    currentKcal: 'Praegu: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistika',
    profile: 'Profiil',
  },
  statistics: {
    yourStatsWillShow: 'Siia ilmub sinu statistika',
    trackYourFirstFood: 'Logi esimene eine, et näha edusamme',
  },
  wellness: {
    sync: {
      button: 'Luba ja ühenda',
    },
  },
  streak: {
    notifications: {
      title: 'Sinu väljakutse {{dayNumber}}. päev!',
      body: 'Logi täna üks eine — sinu seeria ootab',
    },
  },
  newYearChallenge: {
    day7Badge: '7-päevase seeria märk',
  },
  mealEdit: {
    continue: 'Jätka',
    done: 'Valmis',
  },
  mealPlan: {
    activeTitle: 'Sinu toiduplaan',
    logMeal: 'Logi: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Halvad näited',
  },
};
