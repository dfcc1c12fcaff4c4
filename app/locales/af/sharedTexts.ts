import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Voeg by',
  skip: 'Slaan oor',
  later: 'Later',
  height: 'Lengte',
  nutrition: 'Voeding',
  yearsOld: '{{value}} jaar oud',
  goalEqual: 'Doel = {{value}}',
  burnedKcal: 'Verbrand: {{kcal}} kcal',
  cheatMealGoal: 'Afwyk-maaltyd! Jou doelwit is vandag hoër!',
  lowHealthScore: 'Lae gesondheidsgraad',
  mediumHealthScore: 'Medium gesondheidsgraad',
  highHealthScore: 'Hoë gesondheidsgraad',
  whatsNew: 'Wat is nuut',
  updateDetails: 'Werk besonderhede by',
  updateDetailsDescription:
    'Wil jy jou resultaat verfyn? Tik “Werk besonderhede by” en laat weet ons!',
  viewMoreDetails: 'Sien meer besonderhede',
  locked: 'Gesluit',
  catReview: 'Hoe lyk dit met ’n resensie? Mew-mew...',
  tryNewLook: 'Probeer ’n nuwe voorkoms!',
  customizeYourTracking: 'Maak dit jou eie',
  customizeYourTrackingFirstDescription:
    'Die eend het nuwe vriende! Sê hallo vir die bewer, kapibara, panda, kat en alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tik op die “Poot”-knoppie en kies jou gunsteling skin — kom ons volg saam!',
  settings: {
    fastingReminders: 'Vas-herinneringe',
    macrosView: {
      title: 'Makro-oorsig',
      description: 'Tik op die gelukbringer om die makro-uiteensetting te sien',
    },
  },
  deleteAccount: {
    description: 'Jou foto’s en jou rekening word ook geskrap.',
  },
  onboarding: {
    goalAndFocus: 'Doel & Fokus',
    bodyData: 'Liggaamsdata',
    lifestyle: 'Leefstyl',
    eatingHabits: 'Eetgewoontes',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Op jou eie',
        withDovuDesc: 'Met Dovu',
      },
      habit: {
        gotIt: 'Reg so!',
      },
      clock: {
        gotIt: 'Reg so!',
      },
      weekdays: {
        weekendCalorieGoals: 'Kalorie-doelwitte vir naweke',
      },
      camera: {
        note: 'Kry die hele bord in die raam',
      },
      logFirstMeal: {
        title: 'Sit jou doel aan die gang!\n<green>Log jou eerste maaltyd!</green>',
        description: 'Neem ’n foto van wat jy volgende eet. Dovu doen die telwerk.',
        addFirstMeal: 'Voeg eerste maaltyd by',
      },
      magicPhotoWaiting: {
        title: 'Een oomblik, asseblief',
        settingThingsInMotion: 'Sit alles aan die gang',
        adjustingThePlan: 'Pas die plan aan',
        gettingDovuReadyForYou: 'Maak Dovu reg vir jou',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Probeer dit',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Ons stel jou program saam',
      customizingHealthPlan: 'Pas jou gesondheidsplan aan',
      applyingBmrFormula: 'Pas die BMR-formule toe',
      estimatingYourMetabolicAge: 'Skat jou metaboliese ouderdom',
      finalizingResults: 'Rond resultate af',
    },
  },
  errorBanner: {
    title: 'Oeps! Skandering het misluk',
    description:
      'Dalk is die foto wasig of donker, die verbinding swak, of is daar geen kos op die foto nie.',
    altDescription:
      'Dalk is die strepieskode moeilik om te lees, die verbinding swak, of die produk nuut vir ons.',
    retry: 'Probeer weer',
    close: 'Maak toe',
    support: 'Kontak ondersteuning',
  },
  screenError: {
    title: 'Hierdie skerm kan nie gewys word nie',
    description: 'Wat jy gelog het, is veilig. Maak die skerm weer oop, of gaan elders voort.',
    reopen: 'Maak weer oop',
  },
  productCancelAlert: {
    title: 'Verlaat sonder om te log?',
    description: 'Hierdie kos is nog nie by jou dag gevoeg nie.',
    discard: 'Verwerp',
    keep: 'Hou',
  },
  productConfirmAlert: {
    title: 'Wat geëet is, is geëet!',
    description: 'Voeg hierdie kos by vandag se log?',
    yes: 'Ja, log dit',
    no: 'Nie nou nie',
    dontShowAgain: 'Moenie weer wys nie',
  },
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
  cameraTutorial: {
    title: 'Neem ’n duidelike foto',
    description: 'Hou jou foon bokant die bord, soek goeie lig en hou al die kos binne die raam',
  },
  describeFood: 'Beskryf kos',
  describeFoodDescription: 'Sluit besonderhede soos porsie, grootte of bestanddele in',
  scan: 'Skandeer',
  dailyLog: {
    logged: 'Gelog: {{count}}',
    loggedFoods: 'Gelogde kos',
    trackAgain: 'Log weer',
    hurryUp: 'Log iets lekkers om dit reg te maak!',
    timepicker: {
      title: 'Kies die tyd van jou maaltyd',
      description: 'Sodat dit op die regte plek in jou dag kom',
    },
  },
  fixScreen: {
    buttonText: 'Werk by',
  },
  nutritionGoalsModal: {
    currentKcal: 'Huidig: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistiek',
    profile: 'Profiel',
  },
  statistics: {
    yourStatsWillShow: 'Jou statistiek sal hier verskyn',
    trackYourFirstFood: 'Log jou eerste maaltyd om jou vordering te sien',
  },
  wellness: {
    sync: {
      button: 'Laat toe en koppel',
    },
  },
  streak: {
    notifications: {
      title: 'Dag {{dayNumber}} van jou uitdaging!',
      body: 'Log vandag ’n maaltyd — jou reeks wag',
    },
  },
  newYearChallenge: {
    day7Badge: '7-dae reekskenteken',
  },
  mealEdit: {
    continue: 'Gaan voort',
    done: 'Klaar',
  },
  mealPlan: {
    activeTitle: 'Jou maaltydplan',
    logMeal: 'Teken {{name}} aan',
  },
  photoWeightExampleModal: {
    badExample: 'Slegte voorbeeldfoto’s',
  },
};
