import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Pievienot',
  skip: 'Izlaist',
  later: 'Vēlāk',
  height: 'Augums',
  nutrition: 'Uzturs',
  yearsOld: '{{value}} gadi',
  goalEqual: 'Mērķis = {{value}}',
  burnedKcal: 'Sadedzināts: {{kcal}} kcal',
  cheatMealGoal: 'Čītmīls! Šodien mērķis ir augstāks!',
  lowHealthScore: 'Zems veselīguma vērtējums',
  mediumHealthScore: 'Vidējs veselīguma vērtējums',
  highHealthScore: 'Augsts veselīguma vērtējums',
  whatsNew: 'Kas jauns',
  updateDetails: 'Atjaunināt informāciju',
  updateDetailsDescription:
    'Vēlaties precizēt rezultātu? Pieskarieties “Atjaunināt informāciju” un pastāstiet mums!',
  viewMoreDetails: 'Skatīt vairāk',
  locked: 'Bloķēts',
  catReview: 'Varbūt atstāsiet atsauksmi? Ņau-ņau...',
  tryNewLook: 'Izmēģiniet jaunu izskatu!',
  customizeYourTracking: 'Pielāgojiet pierakstu sev',
  customizeYourTrackingFirstDescription:
    'Pīlei ir jauni draugi! Sasveicinieties ar bebru, kapibaru, pandu, kaķi un citplanētieti.',
  customizeYourTrackingDescriptionSecond2:
    'Pieskarieties pogai “Ķepa” un izvēlieties iecienītāko izskatu — aiziet!',
  settings: {
    fastingReminders: 'Gavēņa atgādinājumi',
    macrosView: {
      title: 'Uzturvielu skats',
      description: 'Pieskarieties talismanam, lai redzētu uzturvielas',
    },
  },
  deleteAccount: {
    description: 'Tiks dzēsti arī jūsu fotoattēli un konts.',
  },
  onboarding: {
    goalAndFocus: 'Mērķis un virziens',
    bodyData: 'Ķermeņa dati',
    lifestyle: 'Dzīvesveids',
    eatingHabits: 'Ēšanas paradumi',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Vienatnē',
        withDovuDesc: 'Ar Dovu',
      },
      habit: {
        gotIt: 'Sapratu!',
      },
      clock: {
        gotIt: 'Sapratu!',
      },
      weekdays: {
        weekendCalorieGoals: 'Nedēļas nogales kaloriju mērķi',
      },
      camera: {
        note: 'Ietilpiniet kadrā visu šķīvi',
      },
      logFirstMeal: {
        title: 'Sāciet ceļu uz mērķi!\n<green>Pierakstiet pirmo maltīti!</green>',
        description: 'Nofotografējiet nākamo maltīti. Dovu visu saskaitīs.',
        addFirstMeal: 'Pievienot pirmo maltīti',
      },
      magicPhotoWaiting: {
        title: 'Vienu mirkli',
        settingThingsInMotion: 'Iedarbinām visu',
        adjustingThePlan: 'Pielāgojam plānu',
        gettingDovuReadyForYou: 'Sagatavojam Dovu tieši jums',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Izmēģināt',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Pielāgojam jūsu programmu',
      customizingHealthPlan: 'Pielāgojam veselības plānu',
      applyingBmrFormula: 'Piemērojam BMR formulu',
      estimatingYourMetabolicAge: 'Nosakām jūsu vielmaiņas vecumu',
      finalizingResults: 'Pabeidzam rezultātus',
    },
  },
  errorBanner: {
    title: 'Ak vai! Skenēšana neizdevās',
    description: 'Fotoattēls var būt neskaidrs vai tumšs, savienojums vājš vai attēlā nav ēdiena.',
    altDescription:
      'Svītrkods var būt nesalasāms, savienojums vājš vai produkts mums vēl nav zināms.',
    retry: 'Mēģināt vēlreiz',
    close: 'Aizvērt',
    support: 'Sazināties ar atbalstu',
  },
  screenError: {
    title: 'Šo ekrānu nevar parādīt',
    description: 'Jūsu pieraksti ir drošībā. Atveriet ekrānu vēlreiz vai turpiniet citur.',
    reopen: 'Atvērt vēlreiz',
  },
  productCancelAlert: {
    title: 'Iziet nepierakstot?',
    description: 'Šī maltīte vēl nav pievienota jūsu dienai.',
    discard: 'Atmest',
    keep: 'Palikt',
  },
  productConfirmAlert: {
    title: 'Kas apēsts, tas apēsts!',
    description: 'Pievienot šo maltīti šodienas pierakstam?',
    yes: 'Jā, pierakstīt',
    no: 'Ne tagad',
    dontShowAgain: 'Vairs nerādīt',
  },
  activeCaloriesModal: {
    trackActivity: 'Pierakstīt aktivitāti',
    title: 'Aktivitātes kalorijas',
    includeTheBurned:
      'Pierakstiet aktivitātes un redziet, cik kaloriju sadedzinājāt. Pieskaitiet tās dienas limitam, ja vēlaties “uzpildīties”.',
    thisAmountWill: 'Šis daudzums tiks pieskaitīts jūsu dienas kaloriju limitam',
    toRefuelToday:
      'Šodien sadedzinājāt {{kcal}} kcal. Lai atgūtu spēkus, tās ir pieskaitītas dienas kaloriju limitam',
    addThemToYour:
      'Šodien sadedzinājāt {{kcal}} kcal. Pieskaitiet tās dienas mērķim, lai atgūtu spēkus',
    addBurnedCalories: 'Pieskaitīt sadedzinātās kalorijas',
    base: 'Pamata',
    totalGoal: 'Kopējais mērķis',
    burned: 'Sadedzināts',
    awesome: 'Lieliski',
  },
  cameraTutorial: {
    title: 'Uzņemiet skaidru foto',
    description:
      'Turiet tālruni virs šķīvja, atrodiet labu gaismu un ietilpiniet kadrā visu ēdienu',
  },
  describeFood: 'Aprakstīt ēdienu',
  describeFoodDescription: 'Norādiet porciju, lielumu vai sastāvdaļas',
  scan: 'Skenēt',
  dailyLog: {
    logged: 'Pierakstīts: {{count}}',
    loggedFoods: 'Pierakstītās maltītes',
    trackAgain: 'Pierakstīt vēlreiz',
    hurryUp: 'Pierakstiet ko gardu, lai to mainītu!',
    timepicker: {
      title: 'Izvēlieties maltītes laiku',
      description: 'Tad tā nonāks īstajā dienas vietā',
    },
  },
  fixScreen: {
    buttonText: 'Atjaunināt',
  },
  nutritionGoalsModal: {
    currentKcal: 'Pašlaik: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistika',
    profile: 'Profils',
  },
  statistics: {
    yourStatsWillShow: 'Šeit būs jūsu statistika',
    trackYourFirstFood: 'Pierakstiet pirmo maltīti, lai redzētu progresu',
  },
  wellness: {
    sync: {
      button: 'Atļaut un savienot',
    },
  },
  streak: {
    notifications: {
      title: 'Jūsu izaicinājuma {{dayNumber}}. diena!',
      body: 'Pierakstiet šodien maltīti — sērija gaida',
    },
  },
  newYearChallenge: {
    day7Badge: '7 dienu sērijas nozīmīte',
  },
  mealEdit: {
    continue: 'Turpināt',
    done: 'Gatavs',
  },
  mealPlan: {
    activeTitle: 'Jūsu maltīšu plāns',
    logMeal: 'Pierakstīt: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Sliktu fotoattēlu piemēri',
  },
};
