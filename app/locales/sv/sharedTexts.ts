import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Lägg till',
  skip: 'Hoppa över',
  later: 'Senare',
  height: 'Längd',
  nutrition: 'Näring',
  yearsOld: '{{value}} år',
  goalEqual: 'Mål = {{value}}',
  burnedKcal: 'Förbränt: {{kcal}} kcal',
  cheatMealGoal: 'Fuskmåltid! Målet är högre idag!',
  lowHealthScore: 'Lågt hälsobetyg',
  mediumHealthScore: 'Medelhögt hälsobetyg',
  highHealthScore: 'Högt hälsobetyg',
  whatsNew: 'Nyheter',
  updateDetails: 'Uppdatera detaljer',
  updateDetailsDescription:
    'Vill du finjustera resultatet? Tryck på ”Uppdatera detaljer” och berätta!',
  viewMoreDetails: 'Visa fler detaljer',
  locked: 'Låst',
  catReview: 'Vad sägs om en recension? Mjau-mjau...',
  tryNewLook: 'Prova en ny look!',
  customizeYourTracking: 'Gör loggningen till din egen',
  customizeYourTrackingFirstDescription:
    'Ankan har fått nya vänner! Säg hej till bävern, kapybaran, pandan, katten och utomjordingen.',
  customizeYourTrackingDescriptionSecond2:
    'Tryck på knappen ”Tass” och välj din favorit-look – nu kör vi!',
  settings: {
    fastingReminders: 'Fastpåminnelser',
    macrosView: {
      title: 'Makrovy',
      description: 'Tryck på maskoten för att se makrofördelningen',
    },
  },
  deleteAccount: {
    description: 'Dina bilder och ditt konto raderas också.',
  },
  onboarding: {
    goalAndFocus: 'Mål och fokus',
    bodyData: 'Kroppsdata',
    lifestyle: 'Livsstil',
    eatingHabits: 'Matvanor',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'På egen hand',
        withDovuDesc: 'Med Dovu',
      },
      habit: {
        gotIt: 'Fattar!',
      },
      clock: {
        gotIt: 'Fattar!',
      },
      weekdays: {
        weekendCalorieGoals: 'Kalorimål på helgen',
      },
      camera: {
        note: 'Få med hela tallriken i ramen',
      },
      logFirstMeal: {
        title: 'Sätt igång ditt mål!\n<green>Logga din första måltid!</green>',
        description: 'Ta en bild av det du äter härnäst. Dovu räknar åt dig.',
        addFirstMeal: 'Lägg till första måltiden',
      },
      magicPhotoWaiting: {
        title: 'Ett ögonblick',
        settingThingsInMotion: 'Sätter igång allt',
        adjustingThePlan: 'Anpassar planen',
        gettingDovuReadyForYou: 'Gör Dovu redo för dig',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Prova',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Skräddarsyr ditt program',
      customizingHealthPlan: 'Anpassar hälsoplanen',
      applyingBmrFormula: 'Använder BMR-formeln',
      estimatingYourMetabolicAge: 'Uppskattar din metabola ålder',
      finalizingResults: 'Slutför resultaten',
    },
  },
  errorBanner: {
    title: 'Hoppsan! Skanningen misslyckades',
    description:
      'Kanske är bilden suddig eller mörk, anslutningen svag, eller så finns det ingen mat på bilden.',
    altDescription:
      'Kanske är streckkoden svår att läsa, anslutningen svag eller produkten ny för oss.',
    retry: 'Försök igen',
    close: 'Stäng',
    support: 'Kontakta supporten',
  },
  screenError: {
    title: 'Den här sidan kan inte visas',
    description:
      'Det du har loggat är i säkerhet. Öppna sidan igen eller fortsätt någon annanstans.',
    reopen: 'Öppna igen',
  },
  productCancelAlert: {
    title: 'Lämna utan att logga?',
    description: 'Maten har inte lagts till i din dag än.',
    discard: 'Släng',
    keep: 'Behåll',
  },
  productConfirmAlert: {
    title: 'Ätet är ätet!',
    description: 'Vill du lägga till maten i dagens logg?',
    yes: 'Ja, logga',
    no: 'Inte nu',
    dontShowAgain: 'Visa inte igen',
  },
  activeCaloriesModal: {
    trackActivity: 'Logga aktivitet',
    title: 'Aktiva kalorier',
    includeTheBurned:
      'Logga din aktivitet och se hur många kalorier du har förbränt. Lägg dem till ditt dagliga kalorimål om du vill ”tanka”.',
    thisAmountWill: 'Det här läggs till ditt dagliga kalorimål',
    toRefuelToday:
      'Du har förbränt {{kcal}} kcal idag. De har lagts till ditt dagliga kalorimål så att du kan tanka',
    addThemToYour:
      'Du har förbränt {{kcal}} kcal idag. Lägg dem till ditt dagliga mål om du vill tanka',
    addBurnedCalories: 'Lägg till förbrända kalorier',
    base: 'Grundmål',
    totalGoal: 'Totalt mål',
    burned: 'Förbränt',
    awesome: 'Grymt',
  },
  cameraTutorial: {
    title: 'Ta en tydlig bild',
    description: 'Håll telefonen över tallriken, hitta bra ljus och få med all mat i ramen',
  },
  describeFood: 'Beskriv maten',
  describeFoodDescription: 'Ta med detaljer som portion, storlek eller ingredienser',
  scan: 'Skanna',
  dailyLog: {
    logged: 'Loggat: {{count}}',
    loggedFoods: 'Loggad mat',
    trackAgain: 'Logga igen',
    hurryUp: 'Logga något gott så är det fixat!',
    timepicker: {
      title: 'Välj tid för måltiden',
      description: 'Så hamnar den på rätt plats i din dag',
    },
  },
  fixScreen: {
    buttonText: 'Uppdatera',
  },
  nutritionGoalsModal: {
    currentKcal: 'Nu: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistik',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Här visas din statistik',
    trackYourFirstFood: 'Logga din första måltid för att se dina framsteg',
  },
  wellness: {
    sync: {
      button: 'Tillåt och anslut',
    },
  },
  streak: {
    notifications: {
      title: 'Dag {{dayNumber}} av din utmaning!',
      body: 'Logga en måltid idag — din serie väntar',
    },
  },
  newYearChallenge: {
    day7Badge: 'Märke: 7 dagar i rad',
  },
  mealEdit: {
    continue: 'Fortsätt',
    done: 'Klart',
  },
  mealPlan: {
    activeTitle: 'Din måltidsplan',
    logMeal: 'Logga {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Exempel på dåliga bilder',
  },
};
