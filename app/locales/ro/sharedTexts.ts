import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Adaugă',
  skip: 'Sari peste',
  later: 'Mai târziu',
  height: 'Înălțime',
  nutrition: 'Nutriție',
  yearsOld: '{{value}} ani',
  goalEqual: 'Obiectiv = {{value}}',
  burnedKcal: 'Arse: {{kcal}} kcal',
  cheatMealGoal: 'Masă de răsfăț! Azi obiectivul e mai mare!',
  lowHealthScore: 'Scor de sănătate mic',
  mediumHealthScore: 'Scor de sănătate mediu',
  highHealthScore: 'Scor de sănătate mare',
  whatsNew: 'Ce e nou',
  updateDetails: 'Actualizează detaliile',
  updateDetailsDescription:
    'Vrei să rafinezi rezultatul? Atinge „Actualizează detaliile” și spune-ne!',
  viewMoreDetails: 'Vezi mai multe detalii',
  locked: 'Blocat',
  catReview: 'Vrei să lași o recenzie? Miau-miau...',
  tryNewLook: 'Încearcă un look nou!',
  customizeYourTracking: 'Personalizează-ți urmărirea',
  customizeYourTrackingFirstDescription:
    'Rața are prieteni noi! Salută castorul, capibara, panda, pisica și extraterestrul.',
  customizeYourTrackingDescriptionSecond2:
    'Atinge butonul „Lăbuță” și alege-ți skinul preferat — urmărim împreună!',
  settings: {
    fastingReminders: 'Mementouri pentru post',
    macrosView: {
      title: 'Vizualizare macronutrienți',
      description: 'Atinge mascota ca să vezi defalcarea macronutrienților',
    },
  },
  deleteAccount: {
    description: 'Se șterg și fotografiile, și contul tău.',
  },
  onboarding: {
    goalAndFocus: 'Obiectiv și focus',
    bodyData: 'Date despre corp',
    lifestyle: 'Stil de viață',
    eatingHabits: 'Obiceiuri alimentare',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Pe cont propriu',
        withDovuDesc: 'Cu Dovu',
      },
      habit: {
        gotIt: 'Am înțeles!',
      },
      clock: {
        gotIt: 'Am înțeles!',
      },
      weekdays: {
        weekendCalorieGoals: 'Obiectiv caloric de weekend',
      },
      camera: {
        note: 'Încadrează toată farfuria',
      },
      logFirstMeal: {
        title: 'Pune-ți obiectivul în mișcare!\n<green>Înregistrează-ți prima masă!</green>',
        description: 'Fă o poză la ce mănânci data viitoare. De numărat se ocupă Dovu.',
        addFirstMeal: 'Adaugă prima masă',
      },
      magicPhotoWaiting: {
        title: 'Un moment, te rugăm',
        settingThingsInMotion: 'Punem lucrurile în mișcare',
        adjustingThePlan: 'Ajustăm planul',
        gettingDovuReadyForYou: 'Pregătim Dovu pentru tine',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Încearcă',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Îți personalizăm programul',
      customizingHealthPlan: 'Personalizăm planul de sănătate',
      applyingBmrFormula: 'Aplicăm formula BMR',
      estimatingYourMetabolicAge: 'Estimăm vârsta metabolică',
      finalizingResults: 'Finalizăm rezultatele',
    },
  },
  errorBanner: {
    title: 'Hopa! Scanarea nu a reușit',
    description:
      'Poate că fotografia e neclară sau întunecată, conexiunea e slabă ori nu e nicio mâncare în imagine.',
    altDescription:
      'Poate că codul de bare e greu de citit, conexiunea e slabă ori produsul e nou pentru noi.',
    retry: 'Încearcă din nou',
    close: 'Închide',
    support: 'Contactează suportul',
  },
  screenError: {
    title: 'Ecranul acesta nu poate fi afișat',
    description:
      'Ce ai înregistrat e în siguranță. Deschide din nou ecranul sau continuă în altă parte a aplicației.',
    reopen: 'Deschide din nou',
  },
  productCancelAlert: {
    title: 'Ieși fără să înregistrezi?',
    description: 'Masa aceasta nu a fost încă adăugată la ziua ta.',
    discard: 'Renunță',
    keep: 'Păstrează',
  },
  productConfirmAlert: {
    title: 'Ce-i mâncat e bun mâncat!',
    description: 'Adaugi masa la înregistrările de azi?',
    yes: 'Da, înregistrez',
    no: 'Nu acum',
    dontShowAgain: 'Nu mai afișa',
  },
  activeCaloriesModal: {
    trackActivity: 'Înregistrează activitatea',
    title: 'Calorii active',
    includeTheBurned:
      'Înregistrează-ți activitatea ca să vezi câte calorii ai ars. Adaugă-le la limita zilnică dacă vrei să „faci plinul”.',
    thisAmountWill: 'Această cantitate se va adăuga la limita ta zilnică de calorii',
    toRefuelToday:
      'Azi ai ars {{kcal}} kcal. Ca să-ți refaci energia, le-am adăugat la limita ta zilnică de calorii',
    addThemToYour:
      'Azi ai ars {{kcal}} kcal. Adaugă-le la obiectivul zilnic ca să-ți refaci energia',
    addBurnedCalories: 'Adaugă caloriile arse',
    base: 'De bază',
    totalGoal: 'Obiectiv total',
    burned: 'Arse',
    awesome: 'Super',
  },
  cameraTutorial: {
    title: 'Fă o poză clară',
    description:
      'Ține telefonul deasupra farfuriei, caută o lumină bună și încadrează toată mâncarea',
  },
  describeFood: 'Descrie mâncarea',
  describeFoodDescription: 'Adaugă detalii precum porția, mărimea sau ingredientele',
  scan: 'Scanează',
  dailyLog: {
    logged: 'Înregistrate: {{count}}',
    loggedFoods: 'Mese înregistrate',
    trackAgain: 'Înregistrează din nou',
    hurryUp: 'Înregistrează ceva gustos ca să schimbi asta!',
    timepicker: {
      title: 'Alege ora mesei',
      description: 'Ca să ajungă la locul potrivit în ziua ta',
    },
  },
  fixScreen: {
    buttonText: 'Actualizează',
  },
  nutritionGoalsModal: {
    currentKcal: 'Actual: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistici',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Aici vor apărea statisticile tale',
    trackYourFirstFood: 'Înregistrează prima masă ca să-ți vezi progresul',
  },
  wellness: {
    sync: {
      button: 'Permite și conectează',
    },
  },
  streak: {
    notifications: {
      title: 'Ziua {{dayNumber}} din provocarea ta!',
      body: 'Înregistrează o masă azi — seria ta te așteaptă',
    },
  },
  newYearChallenge: {
    day7Badge: 'Insigna seriei de 7 zile',
  },
  mealEdit: {
    continue: 'Continuă',
    done: 'Gata',
  },
  mealPlan: {
    activeTitle: 'Planul tău de mese',
    logMeal: 'Înregistrează: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Așa nu',
  },
};
