import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Tilføj',
  skip: 'Spring over',
  later: 'Senere',
  height: 'Højde',
  nutrition: 'Ernæring',
  yearsOld: '{{value}} år',
  goalEqual: 'Mål = {{value}}',
  burnedKcal: 'Forbrændt: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Målet er højere i dag!',
  lowHealthScore: 'Lav sundhedsscore',
  mediumHealthScore: 'Mellem sundhedsscore',
  highHealthScore: 'Høj sundhedsscore',
  whatsNew: 'Hvad er nyt',
  updateDetails: 'Opdater detaljer',
  updateDetailsDescription:
    'Vil du gøre resultatet mere præcist? Tryk på “Opdater detaljer”, og fortæl os det!',
  viewMoreDetails: 'Se makrofordeling',
  locked: 'Låst',
  catReview: 'Hvad med en anmeldelse? Mjau-mjau...',
  tryNewLook: 'Prøv et nyt look!',
  customizeYourTracking: 'Gør din tracking personlig',
  customizeYourTrackingFirstDescription:
    'Anden har fået nye venner! Sig hej til bæveren, kapybaraen, pandaen, katten og rumvæsenet.',
  customizeYourTrackingDescriptionSecond2:
    'Tryk på "Paw"-knappen, og vælg dit yndlings-look — så tracker vi sammen!',
  settings: {
    fastingReminders: 'Påmindelser om faste',
    macrosView: {
      title: 'Makrovisning',
      description: 'Tryk på maskotten for at se dine makroer',
    },
  },
  deleteAccount: {
    description: 'Dine fotos og din konto bliver også slettet.',
  },
  onboarding: {
    goalAndFocus: 'Mål og fokus',
    bodyData: 'Kropsdata',
    lifestyle: 'Livsstil',
    eatingHabits: 'Spisevaner',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'På egen hånd',
        withDovuDesc: 'Med Dovu',
      },
      habit: {
        gotIt: 'Forstået!',
      },
      clock: {
        gotIt: 'Forstået!',
      },
      weekdays: {
        weekendCalorieGoals: 'Kaloriemål i weekenden',
      },
      camera: {
        note: 'Få hele tallerkenen med i rammen',
      },
      logFirstMeal: {
        title: 'Kom i gang med dit mål!\n<green>Log dit første måltid!</green>',
        description: 'Tag et foto af det næste, du spiser. Dovu tæller for dig.',
        addFirstMeal: 'Tilføj første måltid',
      },
      magicPhotoWaiting: {
        title: 'Et øjeblik',
        settingThingsInMotion: 'Vi sætter det hele i gang',
        adjustingThePlan: 'Vi tilpasser planen',
        gettingDovuReadyForYou: 'Vi gør Dovu klar til dig',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Prøv det',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Vi skræddersyr dit program',
      customizingHealthPlan: 'Tilpasser din sundhedsplan',
      applyingBmrFormula: 'Bruger BMR-formlen',
      estimatingYourMetabolicAge: 'Beregner din metaboliske alder',
      finalizingResults: 'Lægger sidste hånd på resultatet',
    },
  },
  errorBanner: {
    title: 'Øv! Scanningen mislykkedes',
    description:
      'Måske er fotoet sløret eller mørkt, forbindelsen svag, eller også er der ingen mad på billedet.',
    altDescription:
      'Måske er stregkoden svær at læse, forbindelsen svag eller produktet nyt for os.',
    retry: 'Prøv igen',
    close: 'Luk',
    support: 'Kontakt support',
  },
  screenError: {
    title: 'Skærmbilledet kan ikke vises',
    description:
      'Det, du har logget, er i sikkerhed. Åbn skærmbilledet igen, eller fortsæt et andet sted.',
    reopen: 'Åbn igen',
  },
  productCancelAlert: {
    title: 'Gå uden at tracke?',
    description: 'Maden er endnu ikke føjet til din dag.',
    discard: 'Kassér',
    keep: 'Behold',
  },
  productConfirmAlert: {
    title: 'Spist er spist!',
    description: 'Vil du føje maden til dagens log?',
    yes: 'Ja, track det',
    no: 'Ikke nu',
    dontShowAgain: 'Vis ikke igen',
  },
  activeCaloriesModal: {
    trackActivity: 'Track aktivitet',
    title: 'Aktive kalorier',
    includeTheBurned:
      'Track din aktivitet, og se, hvor mange kalorier du har forbrændt. Føj dem til din daglige grænse, hvis du vil “tanke op”.',
    thisAmountWill: 'Dette lægges oven i din daglige kaloriegrænse',
    toRefuelToday:
      'Du har forbrændt {{kcal}} kcal i dag. De er lagt oven i din daglige kaloriegrænse, så du kan tanke op',
    addThemToYour: 'Du har forbrændt {{kcal}} kcal i dag. Føj dem til dit daglige mål, og tank op',
    addBurnedCalories: 'Tilføj forbrændte kalorier',
    base: 'Basis',
    totalGoal: 'Samlet mål',
    burned: 'Forbrændt',
    awesome: 'Fedt',
  },
  cameraTutorial: {
    title: 'Tag et tydeligt foto',
    description: 'Hold telefonen over tallerkenen, find godt lys, og få al maden med i rammen',
  },
  describeFood: 'Beskriv maden',
  describeFoodDescription: 'Inkludér detaljer som portion, størrelse eller ingredienser',
  scan: 'Scan',
  dailyLog: {
    logged: 'Logget: {{count}}',
    loggedFoods: 'Loggede fødevarer',
    trackAgain: 'Track igen',
    hurryUp: 'Log noget lækkert, så er det klaret!',
    timepicker: {
      title: 'Vælg tidspunkt for dit måltid',
      description: 'Så havner måltidet det rigtige sted på dagen',
    },
  },
  fixScreen: {
    buttonText: 'Opdater',
  },
  nutritionGoalsModal: {
    currentKcal: 'Nuværende: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistik',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Her vises din statistik',
    trackYourFirstFood: 'Track dit første måltid for at se dine fremskridt',
  },
  wellness: {
    sync: {
      button: 'Tillad og forbind',
    },
  },
  streak: {
    notifications: {
      title: 'Dag {{dayNumber}} af din udfordring!',
      body: 'Registrer et måltid i dag — din streak venter',
    },
  },
  newYearChallenge: {
    day7Badge: '7-dages streak-badge',
  },
  mealEdit: {
    continue: 'Fortsæt',
    done: 'Færdig',
  },
  mealPlan: {
    activeTitle: 'Din madplan',
    logMeal: 'Log {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Eksempler på dårlige fotos',
  },
};
