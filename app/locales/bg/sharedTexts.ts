import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Добави',
  skip: 'Пропусни',
  later: 'По-късно',
  height: 'Височина',
  nutrition: 'Хранене',
  yearsOld: '{{value}} г.',
  goalEqual: 'Цел = {{value}}',
  burnedKcal: 'Изгорени: {{kcal}} ккал',
  cheatMealGoal: 'Cheat meal! Днес целта е по-висока!',
  lowHealthScore: 'Нисък здравен резултат',
  mediumHealthScore: 'Среден здравен резултат',
  highHealthScore: 'Висок здравен резултат',
  whatsNew: 'Какво ново',
  updateDetails: 'Актуализирайте детайлите',
  updateDetailsDescription:
    'Искате по-точен резултат? Натиснете „Актуализирайте детайлите“ и ни кажете!',
  viewMoreDetails: 'Вижте повече детайли',
  locked: 'Заключено',
  catReview: 'Искате да оцените приложението? Мяу-мяу...',
  tryNewLook: 'Опитайте нов облик!',
  customizeYourTracking: 'Персонализирайте проследяването',
  customizeYourTrackingFirstDescription:
    'Патето ви има нови приятели! Кажете „здрасти“ на бобъра, капибарата, пандата, котката и извънземното.',
  customizeYourTrackingDescriptionSecond2:
    'Докоснете бутона „Лапа“ и изберете любимия си облик — да проследяваме заедно!',
  settings: {
    fastingReminders: 'Напомняния за гладуване',
    macrosView: {
      title: 'Изглед „Макроси“',
      description: 'Докоснете талисмана, за да видите разбивка на макросите си',
    },
  },
  deleteAccount: {
    description: 'Изтриват се и снимките, и акаунтът ви.',
  },
  onboarding: {
    goalAndFocus: 'Цел и фокус',
    bodyData: 'Данни за тялото',
    lifestyle: 'Начин на живот',
    eatingHabits: 'Хранителни навици',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Без помощ',
        withDovuDesc: 'С Dovu',
      },
      habit: {
        gotIt: 'Разбрано!',
      },
      clock: {
        gotIt: 'Разбрано!',
      },
      weekdays: {
        weekendCalorieGoals: 'Калорийни цели за уикенда',
      },
      camera: {
        note: 'Поберете цялата чиния в кадъра',
      },
      logFirstMeal: {
        title: 'Направете първата крачка към целта!\n<green>Запишете първото си хранене!</green>',
        description: 'Снимайте следващото, което ще хапнете. Dovu ще пресметне вместо вас.',
        addFirstMeal: 'Добавете първото хранене',
      },
      magicPhotoWaiting: {
        title: 'Един момент, моля',
        settingThingsInMotion: 'Задвижваме нещата',
        adjustingThePlan: 'Настройваме плана',
        gettingDovuReadyForYou: 'Подготвяме Dovu за вас',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Опитайте',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Съобразяваме програмата с вас',
      customizingHealthPlan: 'Персонализираме здравния план',
      applyingBmrFormula: 'Прилагаме формулата за BMR',
      estimatingYourMetabolicAge: 'Изчисляваме метаболитната ви възраст',
      finalizingResults: 'Довършваме резултатите',
    },
  },
  errorBanner: {
    title: 'Упс! Сканирането не бе успешно',
    description:
      'Снимката може да е размазана или тъмна, връзката слаба или на снимката да няма храна.',
    altDescription:
      'Баркодът може да се чете трудно, връзката да е слаба/липсваща или продуктът да е нов за нас.',
    retry: 'Опитайте отново',
    close: 'Затвори',
    support: 'Свържете се с поддръжката',
  },
  screenError: {
    title: 'Този екран не може да се покаже',
    description: 'Записаното от вас е запазено. Отворете екрана отново или продължете другаде.',
    reopen: 'Отворете отново',
  },
  productCancelAlert: {
    title: 'Да излезете, без да запишете?',
    description: 'Тази храна още не е добавена към деня ви.',
    discard: 'Изхвърли',
    keep: 'Остани',
  },
  productConfirmAlert: {
    title: 'Изяденото си е изядено!',
    description: 'Да добавим тази храна към днешните записи?',
    yes: 'Да, запишете я',
    no: 'Чакай, не!',
    dontShowAgain: 'Не показвай повече',
  },
  activeCaloriesModal: {
    trackActivity: 'Запишете активност',
    title: 'Активни калории',
    includeTheBurned:
      'Записвайте активността си, за да видите колко калории сте изгорили. Добавете ги към дневния си лимит, ако искате да се „презаредите“.',
    thisAmountWill: 'Това количество ще бъде добавено към дневния ви калориен лимит',
    toRefuelToday:
      'Днес сте изгорили {{kcal}} ккал. За да се презаредите, това количество беше добавено към дневния ви калориен лимит',
    addThemToYour:
      'Днес сте изгорили {{kcal}} ккал. Добавете ги към дневната си цел, за да се презаредите',
    addBurnedCalories: 'Добавете изгорените калории',
    base: 'Базова',
    totalGoal: 'Обща цел',
    burned: 'Изгорени',
    awesome: 'Страхотно',
  },
  cameraTutorial: {
    title: 'Направете ясна снимка',
    description:
      'Дръжте телефона над чинията, намерете добра светлина и поберете цялата храна в кадъра',
  },
  describeFood: 'Опишете храната',
  describeFoodDescription: 'Добавете подробности като порция, размер или съставки',
  scan: 'Сканирай',
  dailyLog: {
    logged: 'Записано: {{count}}',
    loggedFoods: 'Записани храни',
    trackAgain: 'Запишете отново',
    hurryUp: 'Запишете нещо вкусно, за да поправите това!',
    timepicker: {
      title: 'Изберете час на хранене',
      description: 'За да попадне на правилното място в деня ви',
    },
  },
  fixScreen: {
    buttonText: 'Актуализирай',
  },
  nutritionGoalsModal: {
    currentKcal: 'Текущо: {{totalCalories}} ккал',
  },
  tabs: {
    statistics: 'Статистика',
    profile: 'Профил',
  },
  statistics: {
    yourStatsWillShow: 'Тук ще се появи вашата статистика',
    trackYourFirstFood: 'Запишете първата си храна, за да видите напредъка си',
  },
  wellness: {
    sync: {
      button: 'Разреши и свържи',
    },
  },
  streak: {
    notifications: {
      title: 'Ден {{dayNumber}} от вашето предизвикателство!',
      body: 'Запишете хранене днес — поредицата ви чака',
    },
  },
  newYearChallenge: {
    day7Badge: 'значка за 7-дневна поредица',
  },
  mealEdit: {
    continue: 'Продължи',
    done: 'Готово',
  },
  mealPlan: {
    activeTitle: 'Вашият хранителен план',
    logMeal: 'Запишете {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Примери за лоши снимки',
  },
};
