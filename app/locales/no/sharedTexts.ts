import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Legg til',
  skip: 'Hopp over',
  later: 'Senere',
  height: 'Høyde',
  nutrition: 'Ernæring',
  yearsOld: '{{value}} år',
  goalEqual: 'Mål = {{value}}',
  burnedKcal: 'Forbrent: {{kcal}} kcal',
  cheatMealGoal: 'Kosemåltid! Målet er høyere i dag!',
  lowHealthScore: 'Lav helsescore',
  mediumHealthScore: 'Middels helsescore',
  highHealthScore: 'Høy helsescore',
  whatsNew: 'Nyheter',
  updateDetails: 'Oppdater detaljer',
  updateDetailsDescription:
    'Vil du finjustere resultatet? Trykk på «Oppdater detaljer» og fortell oss!',
  viewMoreDetails: 'Vis flere detaljer',
  locked: 'Låst',
  catReview: 'Vil du vurdere appen? Mjau-mjau...',
  tryNewLook: 'Prøv et nytt utseende!',
  customizeYourTracking: 'Gjør loggføringen til din egen',
  customizeYourTrackingFirstDescription:
    'Anden har fått nye venner! Si hei til beveren, kapybaraen, pandaen, katten og romvesenet.',
  customizeYourTrackingDescriptionSecond2:
    'Trykk på «Paw»-knappen og velg favorittskinnet ditt – så logger vi sammen!',
  settings: {
    fastingReminders: 'Fastepåminnelser',
    macrosView: {
      title: 'Makrovisning',
      description: 'Trykk på maskoten for å se makroene dine',
    },
  },
  deleteAccount: {
    description: 'Bildene dine og kontoen din blir også slettet.',
  },
  onboarding: {
    goalAndFocus: 'Mål og fokus',
    bodyData: 'Kroppsdata',
    lifestyle: 'Livsstil',
    eatingHabits: 'Spisevaner',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'På egen hånd',
        withDovuDesc: 'Med Dovu',
      },
      habit: {
        gotIt: 'Skjønner!',
      },
      clock: {
        gotIt: 'Skjønner!',
      },
      weekdays: {
        weekendCalorieGoals: 'Kalorimål i helgen',
      },
      camera: {
        note: 'Få hele tallerkenen med i rammen',
      },
      logFirstMeal: {
        title: 'Kom i gang med målet ditt!\n<green>Loggfør ditt første måltid!</green>',
        description: 'Ta bilde av det neste du spiser. Dovu teller for deg.',
        addFirstMeal: 'Legg til første måltid',
      },
      magicPhotoWaiting: {
        title: 'Et øyeblikk',
        settingThingsInMotion: 'Setter alt i gang',
        adjustingThePlan: 'Tilpasser planen',
        gettingDovuReadyForYou: 'Gjør Dovu klar for deg',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Test',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Skreddersyr programmet ditt',
      customizingHealthPlan: 'Tilpasser helseplanen',
      applyingBmrFormula: 'Bruker BMR-formel',
      estimatingYourMetabolicAge: 'Anslår metabolsk alder',
      finalizingResults: 'Gjør resultatet ferdig',
    },
  },
  errorBanner: {
    title: 'Uff! Skanningen mislyktes',
    description:
      'Kanskje er bildet uskarpt eller mørkt, forbindelsen svak, eller så er det ingen mat på bildet.',
    altDescription:
      'Kanskje er strekkoden vanskelig å lese, forbindelsen svak eller produktet nytt for oss.',
    retry: 'Prøv igjen',
    close: 'Lukk',
    support: 'Kontakt support',
  },
  screenError: {
    title: 'Denne siden kan ikke vises',
    description: 'Det du har loggført, er trygt. Åpne siden på nytt, eller fortsett et annet sted.',
    reopen: 'Åpne på nytt',
  },
  productCancelAlert: {
    title: 'Gå ut uten å loggføre?',
    description: 'Denne maten er ikke lagt til i dagen din ennå.',
    discard: 'Forkast',
    keep: 'Behold',
  },
  productConfirmAlert: {
    title: 'Spist er spist!',
    description: 'Vil du legge maten til dagens logg?',
    yes: 'Ja, loggfør',
    no: 'Ikke nå',
    dontShowAgain: 'Ikke vis igjen',
  },
  activeCaloriesModal: {
    trackActivity: 'Loggfør aktivitet',
    title: 'Aktive kalorier',
    includeTheBurned:
      'Loggfør aktiviteten din og se hvor mange kalorier du har forbrent. Legg dem til dagsgrensen hvis du vil «fylle på».',
    thisAmountWill: 'Dette legges til den daglige kalorigrensen din',
    toRefuelToday:
      'Du har forbrent {{kcal}} kcal i dag. De er lagt til den daglige kalorigrensen, så du kan fylle på',
    addThemToYour:
      'Du har forbrent {{kcal}} kcal i dag. Legg dem til dagsmålet hvis du vil fylle på',
    addBurnedCalories: 'Legg til forbrente kalorier',
    base: 'Grunnmål',
    totalGoal: 'Totalt mål',
    burned: 'Forbrent',
    awesome: 'Supert',
  },
  cameraTutorial: {
    title: 'Ta et tydelig bilde',
    description: 'Hold telefonen over tallerkenen, finn godt lys og få all maten med i rammen',
  },
  describeFood: 'Beskriv maten',
  describeFoodDescription: 'Ta med detaljer som porsjon, størrelse eller ingredienser',
  scan: 'Skann',
  dailyLog: {
    logged: 'Logget: {{count}}',
    loggedFoods: 'Loggført mat',
    trackAgain: 'Loggfør igjen',
    hurryUp: 'Loggfør noe godt, så er det ordnet!',
    timepicker: {
      title: 'Velg tidspunkt for måltidet',
      description: 'Så havner det på riktig sted i dagen din',
    },
  },
  fixScreen: {
    buttonText: 'Oppdater',
  },
  nutritionGoalsModal: {
    currentKcal: 'Nå: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistikk',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Her kommer statistikken din',
    trackYourFirstFood: 'Loggfør det første måltidet for å se fremgangen din',
  },
  wellness: {
    sync: {
      button: 'Tillat og koble til',
    },
  },
  streak: {
    notifications: {
      title: 'Dag {{dayNumber}} av utfordringen din!',
      body: 'Loggfør et måltid i dag – rekken din venter',
    },
  },
  newYearChallenge: {
    day7Badge: '7-dagersmerke',
  },
  mealEdit: {
    continue: 'Fortsett',
    done: 'Ferdig',
  },
  mealPlan: {
    activeTitle: 'Måltidsplanen din',
    logMeal: 'Loggfør {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Dårlige eksempler',
  },
};
