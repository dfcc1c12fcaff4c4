import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Přidat',
  skip: 'Přeskočit',
  later: 'Později',
  height: 'Výška',
  nutrition: 'Výživa',
  yearsOld: '{{value}} let',
  goalEqual: 'Cíl = {{value}}',
  burnedKcal: 'Spáleno: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Dnes máte vyšší cíl!',
  lowHealthScore: 'Nízké zdravotní skóre',
  mediumHealthScore: 'Střední zdravotní skóre',
  highHealthScore: 'Vysoké zdravotní skóre',
  whatsNew: 'Co je nového',
  updateDetails: 'Upravit detaily',
  updateDetailsDescription:
    'Chcete výsledek zpřesnit? Klepněte na „Upravit detaily“ a dejte nám vědět!',
  viewMoreDetails: 'Zobrazit další detaily',
  locked: 'Zamčeno',
  catReview: 'Chcete ohodnotit aplikaci? Mňau mňau...',
  tryNewLook: 'Vyzkoušejte nový vzhled!',
  customizeYourTracking: 'Přizpůsobte si sledování',
  customizeYourTrackingFirstDescription:
    'Kačenka má nové kamarády! Pozdravte bobra, kapybaru, pandu, kočku a mimozemšťana.',
  customizeYourTrackingDescriptionSecond2:
    'Klepněte na tlačítko „Tlapička“ a vyberte si svůj oblíbený vzhled — pojďme na to!',
  settings: {
    fastingReminders: 'Připomínky půstu',
    macrosView: {
      title: 'Zobrazení maker',
      description: 'Klepnutím na maskota zobrazíte rozpis maker',
    },
  },
  deleteAccount: {
    description: 'Smažou se i vaše fotky a váš účet.',
  },
  onboarding: {
    goalAndFocus: 'Cíl a zaměření',
    bodyData: 'Tělesné údaje',
    lifestyle: 'Životní styl',
    eatingHabits: 'Stravovací návyky',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Sám/sama',
        withDovuDesc: 'S Dovu',
      },
      habit: {
        gotIt: 'Rozumím!',
      },
      clock: {
        gotIt: 'Rozumím!',
      },
      weekdays: {
        weekendCalorieGoals: 'Víkendové kalorické cíle',
      },
      camera: {
        note: 'Ať je v záběru celý talíř',
      },
      logFirstMeal: {
        title: 'Rozjeďte svůj cíl!\n<green>Zapište si první jídlo!</green>',
        description: 'Vyfoťte příští jídlo, které si dáte. Dovu všechno spočítá.',
        addFirstMeal: 'Přidat první jídlo',
      },
      magicPhotoWaiting: {
        title: 'Okamžik, prosím',
        settingThingsInMotion: 'Uvádíme věci do pohybu',
        adjustingThePlan: 'Upravujeme plán',
        gettingDovuReadyForYou: 'Připravujeme Dovu právě pro vás',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Vyzkoušet',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Ladíme váš program',
      customizingHealthPlan: 'Přizpůsobujeme váš plán zdraví',
      applyingBmrFormula: 'Používáme vzorec BMR',
      estimatingYourMetabolicAge: 'Odhadujeme váš metabolický věk',
      finalizingResults: 'Dokončujeme výsledky',
    },
  },
  errorBanner: {
    title: 'Jejda! Skenování se nepovedlo',
    description:
      'Fotka je možná rozmazaná nebo tmavá, připojení slabé, nebo na ní není žádné jídlo.',
    altDescription:
      'Čárový kód se možná špatně čte, připojení je slabé, nebo tento výrobek ještě neznáme.',
    retry: 'Zkusit znovu',
    close: 'Zavřít',
    support: 'Kontaktovat podporu',
  },
  screenError: {
    title: 'Tuto obrazovku nejde zobrazit',
    description: 'Vaše záznamy jsou v bezpečí. Otevřete obrazovku znovu, nebo pokračujte jinde.',
    reopen: 'Otevřít znovu',
  },
  productCancelAlert: {
    title: 'Odejít bez zápisu?',
    description: 'Toto jídlo ještě není přidané k vašemu dni.',
    discard: 'Zahodit',
    keep: 'Ponechat',
  },
  productConfirmAlert: {
    title: 'Co je snědeno, to je snědeno!',
    description: 'Přidat toto jídlo k dnešním záznamům?',
    yes: 'Ano, zapsat',
    no: 'Teď ne',
    dontShowAgain: 'Příště nezobrazovat',
  },
  activeCaloriesModal: {
    trackActivity: 'Zapsat aktivitu',
    title: 'Aktivní kalorie',
    includeTheBurned:
      'Zapište si aktivitu a uvidíte, kolik kalorií jste spálil/a. Pokud chcete „doplnit energii“, přičtěte je k dennímu limitu.',
    thisAmountWill: 'O tolik se zvýší váš denní limit kalorií',
    toRefuelToday:
      'Dnes spáleno: {{kcal}} kcal. Abyste mohli doplnit energii, přičetli jsme je k vašemu dennímu limitu kalorií',
    addThemToYour: 'Dnes spáleno: {{kcal}} kcal. Přičtěte si je k dennímu cíli a doplňte energii',
    addBurnedCalories: 'Přičíst spálené kalorie',
    base: 'Základ',
    totalGoal: 'Celkový cíl',
    burned: 'Spáleno',
    awesome: 'Skvělé',
  },
  cameraTutorial: {
    title: 'Pořiďte ostrou fotku',
    description:
      'Držte telefon nad talířem, najděte dobré světlo a dbejte na to, aby bylo v záběru celé jídlo',
  },
  describeFood: 'Popsat jídlo',
  describeFoodDescription: 'Uveďte porci, velikost nebo ingredience',
  scan: 'Skenovat',
  dailyLog: {
    logged: 'Zaznamenáno: {{count}}',
    loggedFoods: 'Zapsaná jídla',
    trackAgain: 'Zapsat znovu',
    hurryUp: 'Zapište něco dobrého a napravte to!',
    timepicker: {
      title: 'Vyberte čas jídla',
      description: 'Aby se ve vašem dni objevilo na správném místě',
    },
  },
  fixScreen: {
    buttonText: 'Aktualizovat',
  },
  nutritionGoalsModal: {
    currentKcal: 'Aktuálně: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistiky',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Tady se zobrazí vaše statistiky',
    trackYourFirstFood: 'Zapište první jídlo a sledujte svůj pokrok',
  },
  wellness: {
    sync: {
      button: 'Povolit a připojit',
    },
  },
  streak: {
    notifications: {
      title: '{{dayNumber}}. den vaší výzvy!',
      body: 'Zapište dnes jídlo — vaše série čeká',
    },
  },
  newYearChallenge: {
    day7Badge: 'Odznak za 7denní sérii',
  },
  mealEdit: {
    continue: 'Pokračovat',
    done: 'Hotovo',
  },
  mealPlan: {
    activeTitle: 'Váš jídelníček',
    logMeal: 'Zapsat: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Příklady špatných fotek',
  },
};
