import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Pridať',
  skip: 'Preskočiť',
  later: 'Neskôr',
  height: 'Výška',
  nutrition: 'Výživa',
  yearsOld: '{{value}} rokov',
  goalEqual: 'Cieľ = {{value}}',
  burnedKcal: 'Spálené: {{kcal}} kcal',
  cheatMealGoal: 'Cheat meal! Dnes máte vyšší cieľ!',
  lowHealthScore: 'Nízke zdravotné skóre',
  mediumHealthScore: 'Stredné zdravotné skóre',
  highHealthScore: 'Vysoké zdravotné skóre',
  whatsNew: 'Čo je nové',
  updateDetails: 'Upraviť detaily',
  updateDetailsDescription:
    'Chcete spresniť výsledok? Ťuknite na „Upraviť detaily“ a dajte nám vedieť!',
  viewMoreDetails: 'Zobraziť viac detailov',
  locked: 'Zamknuté',
  catReview: 'Chcete ohodnotiť aplikáciu? Mňau-mňau...',
  tryNewLook: 'Vyskúšajte nový vzhľad!',
  customizeYourTracking: 'Prispôsobte si sledovanie',
  customizeYourTrackingFirstDescription:
    'Kačička má nových kamarátov! Pozdravte bobra, kapybaru, pandu, mačku a mimozemšťana.',
  customizeYourTrackingDescriptionSecond2:
    'Ťuknite na tlačidlo „Paw“ a vyberte si svoj obľúbený vzhľad — poďme na to!',
  settings: {
    fastingReminders: 'Pripomienky pôstu',
    macrosView: {
      title: 'Zobrazenie makier',
      description: 'Klepnutím na maskota zobrazíte rozpis makier',
    },
  },
  deleteAccount: {
    description: 'Vymažú sa aj vaše fotky a váš účet.',
  },
  onboarding: {
    goalAndFocus: 'Cieľ a zameranie',
    bodyData: 'Telesné údaje',
    lifestyle: 'Životný štýl',
    eatingHabits: 'Stravovacie návyky',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Sám/sama',
        withDovuDesc: 'S Dovu',
      },
      habit: {
        gotIt: 'Rozumiem!',
      },
      clock: {
        gotIt: 'Rozumiem!',
      },
      weekdays: {
        weekendCalorieGoals: 'Kalorické ciele na víkend',
      },
      camera: {
        note: 'Zmestite do záberu celý tanier',
      },
      logFirstMeal: {
        title: 'Rozbehnite svoj cieľ!\n<green>Zaznamenajte si prvé jedlo!</green>',
        description: 'Odfoťte najbližšie jedlo, ktoré si dáte. Dovu všetko spočíta.',
        addFirstMeal: 'Pridať prvé jedlo',
      },
      magicPhotoWaiting: {
        title: 'Chvíľku, prosím',
        settingThingsInMotion: 'Dávame veci do pohybu',
        adjustingThePlan: 'Upravujeme plán',
        gettingDovuReadyForYou: 'Pripravujeme Dovu pre vás',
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
      title: 'Pripravujeme váš program',
      customizingHealthPlan: 'Prispôsobujeme váš plán zdravia',
      applyingBmrFormula: 'Používame vzorec BMR',
      estimatingYourMetabolicAge: 'Odhadujeme váš metabolický vek',
      finalizingResults: 'Dokončujeme výsledky',
    },
  },
  errorBanner: {
    title: 'Ups! Skenovanie zlyhalo',
    description:
      'Fotka je možno rozmazaná alebo tmavá, pripojenie slabé alebo na nej nie je žiadne jedlo.',
    altDescription:
      'Čiarový kód sa možno zle číta, pripojenie je slabé alebo tento produkt ešte nepoznáme.',
    retry: 'Skúsiť znova',
    close: 'Zavrieť',
    support: 'Kontaktovať podporu',
  },
  screenError: {
    title: 'Táto obrazovka sa nedá zobraziť',
    description: 'Vaše záznamy sú v bezpečí. Otvorte obrazovku znova alebo pokračujte inde.',
    reopen: 'Otvoriť znova',
  },
  productCancelAlert: {
    title: 'Odísť bez zaznamenania?',
    description: 'Toto jedlo ešte nie je pridané k vášmu dňu.',
    discard: 'Zahodiť',
    keep: 'Ponechať',
  },
  productConfirmAlert: {
    title: 'Čo je zjedené, to je zjedené!',
    description: 'Pridať toto jedlo k dnešným záznamom?',
    yes: 'Áno, zaznamenať',
    no: 'Teraz nie',
    dontShowAgain: 'Viac nezobrazovať',
  },
  activeCaloriesModal: {
    trackActivity: 'Pridať aktivitu',
    title: 'Aktívne kalórie',
    includeTheBurned:
      'Zaznamenajte si aktivitu a uvidíte, koľko kalórií ste spálili. Ak si chcete „doplniť energiu“, pripočítajte ich k dennému limitu.',
    thisAmountWill: 'O toľko sa zvýši váš denný limit kalórií',
    toRefuelToday:
      'Dnes ste spálili {{kcal}} kcal. Aby ste si mohli doplniť energiu, pripočítali sme ich k vášmu dennému limitu kalórií',
    addThemToYour:
      'Dnes ste spálili {{kcal}} kcal. Pripočítajte si ich k dennému cieľu a doplňte energiu',
    addBurnedCalories: 'Pripočítať spálené kalórie',
    base: 'Základ',
    totalGoal: 'Celkový cieľ',
    burned: 'Spálené',
    awesome: 'Úžasné',
  },
  cameraTutorial: {
    title: 'Urobte ostrú fotku',
    description:
      'Držte telefón nad tanierom, nájdite si dobré svetlo a dbajte na to, aby bolo v zábere celé jedlo',
  },
  describeFood: 'Opísať jedlo',
  describeFoodDescription: 'Uveďte porciu, veľkosť alebo ingrediencie',
  scan: 'Skenovať',
  dailyLog: {
    logged: 'Zaznamenané: {{count}}',
    loggedFoods: 'Zaznamenané jedlá',
    trackAgain: 'Zaznamenať znova',
    hurryUp: 'Zaznamenajte niečo chutné a napravte to!',
    timepicker: {
      title: 'Vyberte čas jedla',
      description: 'Aby sa vo vašom dni objavilo na správnom mieste',
    },
  },
  fixScreen: {
    buttonText: 'Aktualizovať',
  },
  nutritionGoalsModal: {
    currentKcal: 'Aktuálne: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Štatistiky',
    profile: 'Profil',
  },
  statistics: {
    yourStatsWillShow: 'Tu sa zobrazia vaše štatistiky',
    trackYourFirstFood: 'Zaznamenajte prvé jedlo a sledujte svoj pokrok',
  },
  wellness: {
    sync: {
      button: 'Povoliť a pripojiť',
    },
  },
  streak: {
    notifications: {
      title: '{{dayNumber}}. deň vašej výzvy!',
      body: 'Zaznamenajte dnes jedlo — vaša séria čaká',
    },
  },
  newYearChallenge: {
    day7Badge: 'Odznak 7‑dňovej série',
  },
  mealEdit: {
    continue: 'Pokračovať',
    done: 'Hotovo',
  },
  mealPlan: {
    activeTitle: 'Váš jedálniček',
    logMeal: 'Zapísať: {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Príklady zlých fotiek',
  },
};
